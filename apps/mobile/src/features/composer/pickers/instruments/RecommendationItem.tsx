import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { View } from 'react-native';
import { SecurityCard } from '../../../../components/Instrument/SecurityCard';
import type { SearchResult } from '../../../../components/search/SearchList';
import { Checkbox } from '../../../../controls/Checkbox';
import { TEST_IDS } from '../../../../test-ids';

type Props = {
  instrument: SearchResult;
  selected: boolean;
  onPress: (instrument: SearchResult) => void;
  onRemove: (symbol: string) => void;
};

/** An instrument that can be selected and deselected. */
export const RecommendationItem = ({ instrument, selected, onPress, onRemove }: Props) => {
  const { symbol } = instrument;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      activeOpacity={1}
      onPress={() => (selected ? onRemove(symbol) : onPress(instrument))}
      style={styles.row}
      testID={`${TEST_IDS.POST_CREATION.SECURITY_SEARCH.RECOMMENDED_ITEM}_${symbol}`}
    >
      <SecurityCard {...instrument} disableNavigate size="large" style={styles.card} />
      {/* Only shows the state; the row handles the press. */}
      <View aria-hidden style={styles.check}>
        <Checkbox focusable={false} value={selected} />
      </View>
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
  },
  card: { flexShrink: 1 },
  check: { pointerEvents: 'none' },
});
