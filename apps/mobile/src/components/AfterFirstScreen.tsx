import { runAfterInteractions } from '@korvane/utils';
import { type ReactNode, useEffect, useState } from 'react';

/** Draws what nobody waits for once the first screen stands. */
export const AfterFirstScreen = ({ children }: { children: ReactNode }) => {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => runAfterInteractions(() => setIsTime(true)), []);
  return isTime && children;
};
