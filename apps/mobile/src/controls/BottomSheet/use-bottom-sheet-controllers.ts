import { useState } from 'react';

export type SheetController = [isOpen: boolean, open: () => void, close: () => void];

/**
 * Whether a sheet is open, and two functions that open and close it. The functions never change.
 */
export const useBottomSheetControllers = (initial = false): SheetController => {
  const [isOpen, setOpen] = useState(initial);
  const [open] = useState(() => () => setOpen(true));
  const [close] = useState(() => () => setOpen(false));
  return [isOpen, open, close];
};
