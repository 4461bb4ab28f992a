import { createContext, type ReactNode, useContext, useState } from 'react';
import { ZINDEX_BOTTOM_SHEET } from '../z-index';

/** Null until there is one; without a host, sheets lie at the end of the document. */
export const SheetHostContext = createContext<HTMLElement | null | undefined>(undefined);

/**
 * Where sheets are drawn: above the screens, below the toasts. In a browser the outermost host
 * holds them all, for it also lies above modal screens.
 */
export const SheetHost = ({ children }: { children: ReactNode }) => {
  const outermost = useContext(SheetHostContext);
  const [host, setHost] = useState<HTMLElement | null>(null);
  if (outermost !== undefined) return children;
  return (
    <SheetHostContext value={host}>
      {children}
      <div ref={setHost} style={{ position: 'absolute', zIndex: ZINDEX_BOTTOM_SHEET }} />
    </SheetHostContext>
  );
};
