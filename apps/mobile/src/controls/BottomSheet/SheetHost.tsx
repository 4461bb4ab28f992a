import { createContext, type ReactNode, useContext, useState } from 'react';
import { ZINDEX_BOTTOM_SHEET } from '../z-index';

/**
 * The element that holds the sheets: null until it is mounted, undefined without a `SheetHost`. In
 * that case sheets are added at the end of the document.
 */
export const SheetHostContext = createContext<HTMLElement | null | undefined>(undefined);

/**
 * Draws sheets above the screens and below the toasts. In browsers, the outermost host holds all
 * sheets, because only that one lies above modal screens.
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
