import type { Bic } from '@korvane/connections';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { BicSelection } from './BicSelection';

type Select = (id: number, bic: string) => void;

/**
 * If a bank has several branches, lets the user choose one. The caller renders the returned sheet.
 */
export const useBicSelection = (bics: readonly Bic[], onSelect: Select) => {
  const [isOpen, open, close] = useBottomSheetControllers();
  return {
    toOpenBankingFlow() {
      const [first, ...others] = bics;
      if (others.length > 0) open();
      else if (first) onSelect(first.id, first.bic);
    },
    bicSelectionNode: (
      <BicSelection bics={bics} onClose={close} onSelect={onSelect} open={isOpen} />
    ),
  };
};
