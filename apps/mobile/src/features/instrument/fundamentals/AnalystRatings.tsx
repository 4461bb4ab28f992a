/*
 * Shows how many analysts recommend to buy, hold or sell a stock. useAnalystRatings prepares the
 * list, the total and the target price, and decides whether there is anything to show. A sentence
 * sums them up, and below it each recommendation gets a Rating row with its name, a bar and a
 * number.
 */
import {
  type AnalystRating,
  AnalystRecommendationType,
  type InstrumentDetails,
  useAnalystRatings,
} from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { PercentageBar } from '../../../controls/PercentageBar';

type Props = Pick<InstrumentDetails, 'category' | 'fundamentals'>;

/**
 * Unpacked so that the members can serve as computed keys of COLORS, where the strong
 * recommendations share the color of the plain ones.
 */
const { BUY, HOLD, SELL, STRONG_BUY, STRONG_SELL } = AnalystRecommendationType;

/** The color of each recommendation. */
const COLORS = {
  [STRONG_BUY]: 'progressBackgroundGreen',
  [BUY]: 'progressBackgroundGreen',
  [HOLD]: 'progressBackgroundDefault',
  [SELL]: 'progressBackgroundRed',
  [STRONG_SELL]: 'progressBackgroundRed',
} as const;

/** Shows the recommendations of analysts for a stock. */
export const AnalystRatings = ({ category, fundamentals }: Props) => {
  const { t } = useTranslation();
  const { data, hide } = useAnalystRatings({
    category,
    fundamentals,
    withStrongRecommendations: true,
  });
  // Must stay below the hooks, which have to run on every render.
  if (hide) return null;
  // Without a target price the shorter sentence is chosen, and the price passed to it is an empty
  // text.
  const { listRatings = [], ratingsTotal: count, targetPrice, targetPriceFormatted = '' } = data;
  return (
    <View>
      <Typography.Headline headingLevel={2} size="large" style={styles.title}>
        {t('instrument:analyst_ratings')}
      </Typography.Headline>
      <View style={styles.sentence}>
        <Bold
          i18nKey={`instrument:${targetPrice ? 'analyst_ratings_sum' : 'analyst_ratings_sum_short'}`}
          values={{ count, price: targetPriceFormatted }}
        />
      </View>
      {listRatings.map((rating) => (
        <Rating key={rating.id} {...rating} />
      ))}
    </View>
  );
};

/**
 * The id doubles as the key into COLORS, so a new kind of recommendation needs a color there.
 */
const Rating = ({ id, ratio, title, value }: AnalystRating) => {
  const { palette } = useTheme();
  return (
    <View style={styles.rating}>
      <Typography.Headline size="medium" style={styles.name}>
        {title}
      </Typography.Headline>
      <PercentageBar color={palette[COLORS[id]]} style={styles.bar} value={ratio} />
      <Typography.Numeric align="right" size="medium" style={styles.count}>
        {value}
      </Typography.Numeric>
    </View>
  );
};

/**
 * The flex values split a row into 8 parts, after the margin of the bar is taken off: 3 for the
 * name, 4 for the bar and 1 for the number. They don't depend on the content, so the bars of all
 * rows line up.
 */
const styles = RStyleSheet.create({
  title: { marginBottom: 14 },
  sentence: { marginBottom: 24 },
  rating: { flexDirection: 'row', alignItems: 'center', marginBottom: 18 },
  name: { flex: 3 },
  bar: { flex: 4, marginRight: 5 },
  count: { flex: 1 },
});
