import { ScreenTheme } from '@korvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { awaitScreen, useLinkStage } from './linked-screen';

/**
 * Draws a screen when it is open, or when no linked screen is loading any more. Screens below a
 * linked one are drawn in small steps, so that the user can scroll meanwhile.
 */
export const InTurn = ({ children }: { children: ReactNode }) => {
  const stage = useLinkStage();
  const isFocused = useIsFocused();
  const [isWanted, setIsWanted] = useState(false);
  const isTime = stage === 'settled' || (stage !== 'following' && isFocused);
  if (isTime && !isWanted) setIsWanted(true);
  const isDrawn = useDeferredValue(isWanted, stage === 'settled');

  const isAwaited = isWanted && !isDrawn;
  useEffect(() => (isAwaited ? awaitScreen() : undefined), [isAwaited]);

  return isDrawn && <ScreenTheme isInSight={isFocused}>{children}</ScreenTheme>;
};
