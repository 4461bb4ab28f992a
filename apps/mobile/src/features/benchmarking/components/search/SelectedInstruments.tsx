/*
 * Shows the selection as a horizontal strip of badges below a title with a counter. The items come
 * from the benchmarking context, and pressing a badge toggles its item, which removes it because
 * it is already chosen.
 */
import { type BenchmarkItem, ITEMS_LIMIT, isPortfolio } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { ScrollView, View } from 'react-native';
import { SecurityLogo } from '../../../../components/Instrument/SecurityLogo';
import { useInstrument } from '../../../../components/Instrument/use-instrument';
import { SvgContainer } from '../../../../controls/SvgContainer';
import { SHOW_FOCUSED } from '../../../../controls/show-focused';
import { TEST_IDS } from '../../../../test-ids';
import { useBenchmarkingContext } from '../../benchmarking-context';

/** Shows the chosen items, their number and the maximum. */
export const SelectedInstruments = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { items, toggleSelection } = useBenchmarkingContext();
  // The leading space separates the counter from the title, as both are parts of one text. With
  // three items it starts with " 3/", followed by the limit.
  const count = ` ${items.length}/${ITEMS_LIMIT}`;
  // `keyboardShouldPersistTaps` lets a badge receive a press while the keyboard is open; by
  // default, the first tap would only close the keyboard.
  return (
    <View style={styles.strip}>
      <Typography.Headline color="secondary" size="small" style={styles.title}>
        {t('benchmarking:your_selection')}
        <Typography color="secondary" size="medium">
          {count}
        </Typography>
      </Typography.Headline>
      <ScrollView
        contentContainerStyle={styles.badges}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        {...SHOW_FOCUSED}
      >
        {items.map((item) => (
          <Badge key={item.id} {...item} onClose={() => toggleSelection(item)} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * `onClose` is taken out first, so that `item` contains just the benchmark item.
 */
const Badge = ({ onClose, ...item }: BenchmarkItem & { onClose: () => void }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Called for portfolios too, because hooks must not be called conditionally. Their result is not
  // used, as a portfolio shows no logo.
  const { logo } = useInstrument({ logo: item.logo, logo_dark: item.logo_dark });
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={`${t('shared:delete')}: ${item.title}`}
      onPress={onClose}
      style={styles.badge}
      testID={`${TEST_IDS.BENCHMARKING.SELECTED_BADGE}_${item.title}`}
    >
      {!isPortfolio(item) && <SecurityLogo size="small" source={logo} />}
      <Typography.Headline numberOfLines={1} size="small" style={styles.name}>
        {item.title}
      </Typography.Headline>
      <SvgContainer size={16}>
        <XOutlined />
      </SvgContainer>
    </Touchable>
  );
};

/**
 * The strip has a fixed height, so the layout around it doesn't move when the selection becomes
 * empty. `flexShrink` shortens a long title within the badge's maximum width and leaves room for
 * the icon.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  strip: { height: 96, gap: 8, paddingTop: 12 },
  title: { marginHorizontal: 16 },
  badges: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    // Leaves a part of the next item visible.
    maxWidth: 240,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: palette.tagBackgroundGray,
  },
  name: { flexShrink: 1 },
}));
