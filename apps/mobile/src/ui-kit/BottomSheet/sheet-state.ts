import { createContext, useContext, useEffect } from 'react';

/** The positions of a sheet: open, and gone. */
export const INITIAL_INDEX = 0;
export const CLOSE_STATE_INDEX = -1;

/** Whether the sheet around a component is open; on its way out it no longer is. */
export const SheetOpenContext = createContext(true);

/** For the content of a sheet: tells when the sheet has been closed. */
export const useBottomSheetClosed = (callback: () => void) => {
  const isOpen = useContext(SheetOpenContext);
  useEffect(() => {
    if (!isOpen) callback();
  }, [isOpen, callback]);
};
