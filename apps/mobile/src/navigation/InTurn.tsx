import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useLinkStage } from './linked-screen';

/** Draws a screen when it is seen, or when nobody waits for another one. */
export const InTurn = ({ children }: { children: ReactNode }) => {
  const stage = useLinkStage();
  const isFocused = useIsFocused();
  const [isDrawn, setIsDrawn] = useState(false);
  const isTime = stage === 'standing' || (stage === 'opening' && isFocused);
  if (isTime && !isDrawn) setIsDrawn(true);
  return isDrawn && children;
};
