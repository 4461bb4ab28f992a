import type { Confirmation, ConfirmationOptions } from '@korvane/utils';
import { useLayoutEffect, useRef } from 'react';
import { makeLazyComponent } from '../navigation/make-lazy-component';
import { OnceOpened } from '../ui-kit/BottomSheet/OnceOpened';
import { useBottomSheetControllers } from '../ui-kit/BottomSheet/use-bottom-sheet-controllers';

const ConfirmationSheet = makeLazyComponent(
  async () => (await import('./ConfirmationSheet')).ConfirmationSheet,
);

/** Asks in a sheet. Every way of closing it means no. */
export const useConfirmation = ({
  accept,
  cancel,
  ...question
}: ConfirmationOptions): Confirmation => {
  const [isOpen, open, close] = useBottomSheetControllers();
  // A busy device may hand over a second press when the first has answered already.
  const isAsking = useRef(isOpen);
  useLayoutEffect(() => {
    isAsking.current = isOpen;
  });
  const closeAnd = (answer?: () => void) => () => {
    if (!isAsking.current) return;
    isAsking.current = false;
    close();
    answer?.();
  };
  const dialog = (
    <OnceOpened open={isOpen}>
      <ConfirmationSheet
        {...question}
        onAccept={closeAnd(accept)}
        onClose={closeAnd(cancel)}
        open={isOpen}
      />
    </OnceOpened>
  );
  return [dialog, open, close, isOpen];
};
