/*
 * Fills the right side of the header from the fragment found by typename and symbol. Without that
 * data the row stays empty, and the buttons follow with the render in which the instrument
 * arrives.
 */
import { BASE_INSTRUMENT, getInstrumentName } from '@korvane/instruments';
import { useFragment } from '@korvane/query';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { HeaderRightActions } from './HeaderRightActions';

/** The buttons of the header, shown once the instrument is loaded. */
export const HeaderRight = ({ symbol }: { symbol: string }) => {
  const { data: instrument } = useFragment({
    from: { __typename: 'Instrument', symbol },
    fragment: BASE_INSTRUMENT,
  });
  return (
    <View style={styles.row}>
      {instrument && (
        <HeaderRightActions
          category={instrument.category}
          name={getInstrumentName(instrument)}
          symbol={symbol}
          ticker={instrument.ticker}
        />
      )}
    </View>
  );
};

/**
 * The minimum height reserves the space of the buttons while the row is empty.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 34 },
});
