import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { EVERY_RETURN, useForegroundTransition } from '../../../hooks/use-foreground-transition';

type Flow = { onTransition: () => void };

/**
 * Calls `onTransition` when the user opens the screen or returns to the application. Returns
 * whether the screen is visible.
 */
export const useSimpleTransitionFlow = ({ onTransition }: Flow) => {
  const isFocused = useIsFocused();
  const begin = useEffectEvent(onTransition);
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  useForegroundTransition(onTransition, EVERY_RETURN);
  return isFocused;
};

/** The same for one page of a screen, but at most once per visit of the screen. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: either can start a visit
  useEffect(() => follow(), [isFocused, active]);
  useForegroundTransition(() => {
    hasBegunRef.current = false;
    tryToBegin();
  }, EVERY_RETURN);
  return isFocused && active;
};
