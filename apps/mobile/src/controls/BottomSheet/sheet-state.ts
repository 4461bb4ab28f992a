import { createContext, useContext, useEffect } from 'react';

/** The positions of a sheet: open and closed. */
export const INITIAL_INDEX = 0;
export const CLOSE_STATE_INDEX = -1;

/** How long a sheet slides in or out. */
export const SLIDE_MS = 400;

/** Whether the sheet around a component is open. False as soon as the sheet starts to close. */
export const SheetOpenContext = createContext(true);

/** Calls the callback when the sheet around the component is closed. */
export const useBottomSheetClosed = (callback: () => void) => {
  const isOpen = useContext(SheetOpenContext);
  useEffect(() => {
    if (!isOpen) callback();
  }, [isOpen, callback]);
};
