import { BASE_COMMENT } from '@korvane/activities';
import { useFragment } from '@korvane/query';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '../../navigation/use-navigation';

/** Whoever deletes the comment that a thread begins with, or blocks its author, is done there. */
export const useLeaveWhenDeleted = (id: number) => {
  const { goBack } = useNavigation();
  const { data, previousData } = useFragment({
    from: { __typename: 'ActivityComment', id },
    fragment: BASE_COMMENT,
    variables: { skipTranslated: true },
  });
  const isDeleted = !data && Boolean(previousData);
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (isDeleted) leave();
  }, [isDeleted]);
};
