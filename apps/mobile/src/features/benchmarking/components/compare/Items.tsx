import type { getItemsWithReturn } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { ScrollView, View } from 'react-native';
import { RelativeReturn } from '../../../../components/returns/RelativeReturn';
import { ROUTE } from '../../../../navigation/route';
import { navigate } from '../../../../navigation/service';
import { TEST_IDS } from '../../../../test-ids';
import { useBenchmarkingContext } from '../../benchmarking-context';

type Item = ReturnType<typeof getItemsWithReturn>[number];
type Props = { items: readonly Item[]; disabled: boolean };

/** Lists the compared items with their returns. */
export const Items = ({ items, disabled }: Props) => {
  const { t } = useTranslation();
  const { SEARCH: screen, stack } = ROUTE.BENCHMARKING;
  return (
    <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
      {items.map((item) => (
        <ComparedItem key={item.id} {...item} isAlone={items.length === 1} />
      ))}
      <Button
        disabled={disabled}
        iconStart={<PlusOutlined />}
        onPress={() => navigate(stack, { screen })}
        size="hero"
        style={styles.add}
        type="outlined"
      >
        {t('benchmarking:benchmark')}
      </Button>
    </ScrollView>
  );
};

const ComparedItem = ({ isAlone, ...item }: Item & { isAlone: boolean }) => {
  const { t } = useTranslation();
  const { toggleSelection } = useBenchmarkingContext();
  const { relativeReturn, ...compared } = item;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: item.color }]} />
      <Typography.Headline numberOfLines={1} size="medium" style={styles.title}>
        {item.title}
      </Typography.Headline>
      <RelativeReturn size="medium" value={relativeReturn} />
      {!isAlone && (
        <Button
          aria-label={`${t('shared:delete')}: ${item.title}`}
          color="link"
          iconStart={<XOutlined />}
          onPress={() => toggleSelection(compared)}
          style={styles.remove}
          testID={`${TEST_IDS.BENCHMARKING.REMOVE_ITEM_BUTTON}_${item.title}`}
          type="text"
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  title: { flex: 1 },
  // Aligns the icon with the edge, and not the padding around it.
  remove: { marginRight: -16 },
  add: { marginTop: 16 },
});
