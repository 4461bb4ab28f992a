import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

/** The values at both ends of a bar. */
export const Ends = ({ start, end }: { start: string; end: string }) => (
  <View style={styles.row}>
    {[start, end].map((figure, place) => (
      <Typography.Numeric
        adjustsFontSizeToFit
        // biome-ignore lint/suspicious/noArrayIndexKey: there are always two ends.
        key={place}
        numberOfLines={1}
        size="medium"
      >
        {figure}
      </Typography.Numeric>
    ))}
  </View>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
