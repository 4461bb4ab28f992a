import { BASE_COMMENT } from '@korvane/activities';
import { useFragment } from '@korvane/query';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '../../navigation/use-navigation';

/**
 * Whoever deletes the comment that a thread begins with, or blocks its author, is done there. If that
 * happens on a screen above, the thread closes once it is returned to.
 */
export const useLeaveWhenDeleted = (id: number) => {
  const { goBack } = useNavigation();
  const { data, previousData } = useFragment({
    from: { __typename: 'ActivityComment', id },
    fragment: BASE_COMMENT,
    variables: { skipTranslated: true },
  });
  const isDeleted = !data && Boolean(previousData);
  const isFocused = useIsFocused();
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (isDeleted && isFocused) leave();
  }, [isDeleted, isFocused]);
};
