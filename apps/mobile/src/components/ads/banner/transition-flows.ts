import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { EVERY_RETURN, useForegroundTransition } from '../../../hooks/use-foreground-transition';

type Flow = { onTransition: () => void };

/** A visit begins when the screen is shown, or the application again; true while it lasts. */
export const useSimpleTransitionFlow = ({ onTransition }: Flow) => {
  const isFocused = useIsFocused();
  const begin = useEffectEvent(onTransition);
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  useForegroundTransition(onTransition, EVERY_RETURN);
  return isFocused;
};

/** A visit to one page of a screen, which somebody may leave and see again meanwhile. */
export const useDashboardTransitionFlow = ({
  onTransition,
  active,
}: Flow & { active: boolean }) => {
  const isFocused = useIsFocused();
  const hasBegunRef = useRef(false);
  const tryToBegin = () => {
    if (hasBegunRef.current || !active) return;
    hasBegunRef.current = true;
    onTransition();
  };

  const follow = useEffectEvent(() => {
    if (isFocused) tryToBegin();
    else hasBegunRef.current = false;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may begin a visit
  useEffect(() => follow(), [isFocused, active]);
  useForegroundTransition(() => {
    hasBegunRef.current = false;
    tryToBegin();
  }, EVERY_RETURN);
  return isFocused && active;
};
