import { type ReactNode, useState } from 'react';

/** Holds a sheet of which a list has many: each is made when it is first opened, and kept then. */
export const OnceOpened = ({ open, children }: { open: boolean; children: ReactNode }) => {
  const [isNeeded, setNeeded] = useState(open);
  if (open && !isNeeded) setNeeded(true);
  return isNeeded && children;
};
