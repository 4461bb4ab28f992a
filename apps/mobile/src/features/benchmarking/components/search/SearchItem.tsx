/*
 * Connects an instrument row to the shared selection: the context tells whether it is chosen, and
 * a press toggles it there.
 */
import { SecurityItem } from '../../../../components/Instrument/SecurityItem';
import type { InstrumentRecord } from '../../../../components/Instrument/use-instrument';
import { useBenchmarkingContext } from '../../benchmarking-context';
import { SelectedMark } from './SelectedMark';

type Props = InstrumentRecord & { symbol: string; testID?: string };

/** An instrument. A press adds it to the comparison or removes it. */
export const SearchItem = (props: Props) => {
  const { category, logo, logo_dark, name, short_name, symbol, testID, ticker } = props;
  const { items, toggleSelection } = useBenchmarkingContext();
  // Picks the instrument's own fields, so that `testID` and other props of the row don't end up in
  // the selection.
  const instrument = { category, logo, logo_dark, name, short_name, symbol, ticker };
  // For instruments, the item's id is the symbol.
  const isSelected = items.some(({ id }) => id === symbol);
  return (
    <SecurityItem
      {...instrument}
      onPress={() => toggleSelection(instrument)}
      selected={isSelected}
      testID={testID}
    >
      {isSelected && <SelectedMark />}
    </SecurityItem>
  );
};
