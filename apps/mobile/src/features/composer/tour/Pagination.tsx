import { createDynamicStyles } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = { index: number; total: number };

/** A row of dots, one for each step. */
export const Pagination = ({ index, total }: Props) => {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: total }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: dots differ only in their index
        <View key={place} style={[styles.dot, place === index && styles.active]} />
      ))}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  dot: { width: 10, height: 10, borderRadius: 20, backgroundColor: palette.paginationDotBg },
  active: { backgroundColor: palette.paginationDotBgActive },
}));
