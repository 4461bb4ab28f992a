import type { Confirmation, ConfirmationOptions } from '@korvane/utils';
import { useLayoutEffect, useRef, useState } from 'react';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { makeLazySheet } from '../../navigation/make-lazy-sheet';

const ConfirmationSheet = makeLazySheet(
  async () => (await import('./ConfirmationSheet')).ConfirmationSheet,
);

/** Asks for confirmation in a sheet. Closing it in any other way counts as cancelling. */
export const useConfirmation = ({
  accept,
  cancel,
  ...question
}: ConfirmationOptions): Confirmation => {
  const [isOpen, show, close] = useBottomSheetControllers();
  // On a slow device, a second press can arrive after the first one has been handled.
  const isAsking = useRef(isOpen);
  useLayoutEffect(() => {
    isAsking.current = isOpen;
  });
  // Also true if the sheet is asked to close and to open at once, and so stays open.
  const [open] = useState(() => () => {
    isAsking.current = true;
    show();
  });
  const closeAnd = (answer?: () => void) => () => {
    if (!isAsking.current) return;
    isAsking.current = false;
    close();
    answer?.();
  };
  const dialog = (
    <ConfirmationSheet
      {...question}
      onAccept={closeAnd(accept)}
      onClose={closeAnd(cancel)}
      open={isOpen}
    />
  );
  return [dialog, open, close, isOpen];
};
