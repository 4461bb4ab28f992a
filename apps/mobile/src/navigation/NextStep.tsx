import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { isCovered } from './linked-screen';

/**
 * Draws its children after everything around it, so that the browser can handle input in between.
 * Only while the preview of a link covers the screen: otherwise, the user would see each step.
 */
export const NextStep = ({ children }: { children: ReactNode }) => {
  const [isWaiting, setIsWaiting] = useState(isCovered);
  useEffect(() => {
    if (isWaiting) startTransition(() => setIsWaiting(false));
  }, [isWaiting]);
  return isWaiting ? <View aria-busy /> : children;
};
