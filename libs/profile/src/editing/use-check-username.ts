import { useQuery } from '@korvane/query';
import { useDebouncedValue } from '@korvane/utils';
import { CHECK_USERNAME } from '../documents/profiles';
import type { CheckUsernameQuery } from '../generated';

interface Options {
  username: string;
  skip?: boolean;
  /** Called with each answer and the username that it is about. */
  onCompleted?: (data: CheckUsernameQuery, name: string) => void;
}

/** Short, because the server checks the username again when it is saved. */
const TIME_LIMIT_MS = 5000;

/** Asks the server whether a username is free and valid, each time the user stops typing. */
export const useCheckUsername = ({ onCompleted, skip = false, username }: Options) => {
  const name = useDebouncedValue(username.trim());
  const isSkipped = useDebouncedValue(skip);
  const { data, error, refetch } = useQuery(CHECK_USERNAME, {
    context: { timeLimit: TIME_LIMIT_MS },
    fetchPolicy: 'network-only',
    onCompleted: (answer) => onCompleted?.(answer, name),
    skip: !name || isSkipped,
    variables: { username: name },
  });
  const { exists, same, valid } = data?.checkUsername ?? {};
  return {
    /** The username that the answer is about. It changes after the user has stopped typing. */
    name,
    valid,
    uniq: exists === undefined ? undefined : !exists,
    same,
    error,
    refetch,
  };
};
