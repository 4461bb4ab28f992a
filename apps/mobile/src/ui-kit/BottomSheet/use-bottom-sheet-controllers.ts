import { useState } from 'react';

export type SheetController = [isOpen: boolean, open: () => void, close: () => void];

/** The open flag of a sheet, and what sets it. Both functions stay the same. */
export const useBottomSheetControllers = (initial = false): SheetController => {
  const [isOpen, setOpen] = useState(initial);
  const [open] = useState(() => () => setOpen(true));
  const [close] = useState(() => () => setOpen(false));
  return [isOpen, open, close];
};
