import { type ReactNode, useEffect, useState } from 'react';

/** Lets everything else be drawn first. */
export const DeferredRender = ({ children }: { children: ReactNode }) => {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => setIsDue(true), []);
  return isDue && children;
};
