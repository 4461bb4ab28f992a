import { useTSafeInstrumentCategory } from '@korvane/instruments';
import { SearchSection } from '@korvane/search';
import { RStyleSheet, Tag, Touchable, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { removeLastSearched } from '../../store/tracking-slice';
import { TEST_IDS } from '../../test-ids';
import { RemoveButton } from '../RemoveButton';
import { SecurityLogo } from './SecurityLogo';
import { type InstrumentRecord, useInstrument } from './use-instrument';

type Props = InstrumentRecord & {
  onPress?: () => void;
  /** Set if a press selects or deselects the instrument. */
  selected?: boolean;
  /** Whether the row is one of the last searches, and so has a button to remove it. */
  lastSearched?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Shown at the end of the row. */
  children?: ReactNode;
};

/** An instrument in a list of search results. */
export const SecurityItem = ({
  onPress,
  selected,
  lastSearched = false,
  style,
  testID = TEST_IDS.SECURITY.ITEM,
  children,
  ...instrument
}: Props) => {
  const { logo, ticker, name } = useInstrument(instrument);
  const category = useTSafeInstrumentCategory(instrument.category);
  const dispatch = useDispatch();
  const remove = () =>
    dispatch(
      removeLastSearched({ category: SearchSection.INSTRUMENTS, symbol: instrument.symbol ?? '' }),
    );
  return (
    <View style={[styles.row, style]}>
      <Touchable
        accessibilityRole={selected === undefined ? 'button' : 'checkbox'}
        accessibilityState={{ checked: selected }}
        onPress={onPress}
        style={styles.found}
        testID={testID}
      >
        <SecurityLogo size="large" source={logo} />
        <View style={styles.text}>
          <Typography.Headline numberOfLines={1} size="small">
            {name}
          </Typography.Headline>
          <View style={styles.details}>
            {Boolean(ticker) && (
              <Typography color="secondary" size="medium">
                {ticker}
              </Typography>
            )}
            {category && <Tag weight="regular">{category}</Tag>}
          </View>
        </View>
      </Touchable>
      {lastSearched && <RemoveButton onPress={remove} />}
      {children}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  found: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  text: { flex: 1 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
