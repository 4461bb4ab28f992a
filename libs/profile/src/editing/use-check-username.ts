import { useQuery } from '@korvane/query';
import { useDebouncedValue } from '@korvane/utils';
import { CHECK_USERNAME } from '../documents/profiles';
import type { CheckUsernameQuery } from '../generated';

interface Options {
  username: string;
  skip?: boolean;
  /** With the name that the answer is about. */
  onCompleted?: (data: CheckUsernameQuery, name: string) => void;
}

/** Who is typing a name doesn't wait for long; it is judged again when it is saved. */
const PATIENCE = { timeLimit: 5000 };

/** Whether a name can be had, asked each time that the typing pauses. */
export const useCheckUsername = ({ onCompleted, skip = false, username }: Options) => {
  const name = useDebouncedValue(username.trim());
  const isSkipped = useDebouncedValue(skip);
  const { data, error, refetch } = useQuery(CHECK_USERNAME, {
    context: PATIENCE,
    fetchPolicy: 'network-only',
    onCompleted: (answer) => onCompleted?.(answer, name),
    skip: !name || isSkipped,
    variables: { username: name },
  });
  const { exists, same, valid } = data?.checkUsername ?? {};
  return {
    /** What all of this is about; it follows the typing. */
    name,
    valid,
    uniq: exists === undefined ? undefined : !exists,
    same,
    error,
    refetch,
  };
};
