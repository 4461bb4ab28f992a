import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useDeferredValue, useEffect, useLayoutEffect, useState } from 'react';
import { coverLastPress } from '../ui-kit/second-press';
import { awaitScreen, useLinkStage } from './linked-screen';

/**
 * Draws a screen when it is seen, or when nobody waits for another one. Around a linked screen that
 * happens in small steps, so that what is shown can be scrolled meanwhile.
 */
export const InTurn = ({ children }: { children: ReactNode }) => {
  const stage = useLinkStage();
  const isFocused = useIsFocused();
  const [isWanted, setIsWanted] = useState(false);
  const isTime = stage === 'read' || (stage !== 'following' && isFocused);
  if (isTime && !isWanted) setIsWanted(true);
  const isDrawn = useDeferredValue(isWanted, stage === 'read');

  const isAwaited = isWanted && !isDrawn;
  useEffect(() => (isAwaited ? awaitScreen() : undefined), [isAwaited]);

  const isShown = isDrawn && isFocused;
  useLayoutEffect(() => {
    if (isShown) coverLastPress();
  }, [isShown]);
  return isDrawn && children;
};
