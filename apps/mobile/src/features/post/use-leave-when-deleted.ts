import { BASE_COMMENT } from '@korvane/activities';
import { useFragment } from '@korvane/query';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '../../navigation/use-navigation';

/**
 * Leaves a thread after its first comment was deleted or its author was blocked. If that happened
 * on another screen, the thread closes when the user returns to it.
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
