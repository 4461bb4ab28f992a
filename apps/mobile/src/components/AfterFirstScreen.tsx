import { runAfterInteractions } from '@korvane/utils';
import { type ReactNode, useEffect, useState } from 'react';

/** Renders its children after the first screen, because they aren't urgent. */
export const AfterFirstScreen = ({ children }: { children: ReactNode }) => {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => runAfterInteractions(() => setIsTime(true)), []);
  return isTime && children;
};
