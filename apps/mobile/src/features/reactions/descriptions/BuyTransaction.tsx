/*
 * Describes a purchase as a row of texts, followed by a pill with the price per share. The badge
 * colour for the activity type runs through the whole row, as the colour of the texts and as the
 * background of the pill.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { capitalize } from 'es-toolkit/string';
import { View } from 'react-native';
import { getBadgeStyles } from '../../../components/activity-badge/badge-colors';
import { getAbsoluteData, type TradeData } from '../../../components/post-card/post-figures';
import type { ReactedPost } from '../use-reactions-entity-query';
import { AbsolutePill } from './AbsolutePill';
import { Line } from './Line';

/** A purchase in one line: the instrument and its price. */
export const BuyTransaction = ({ activity }: { activity: ReactedPost }) => {
  const { t } = useTranslation();
  const { activity_type, securities } = activity;
  // The cast isn't checked at runtime. The data may be null, and both helpers below receive it in
  // that case too.
  const data = activity.data as TradeData | null;
  const { color } = getBadgeStyles(activity_type, data);
  const instrument = securities?.[0]?.instrument;
  // An empty short_name also falls back to the category, and without an instrument the name is
  // empty.
  const name = instrument?.short_name || instrument?.category || '';
  // A value of 0 hides the word before the price together with the pill, so only the purchase and
  // the name remain.
  const { absolute } = getAbsoluteData(data);
  // Only the translated word is capitalized. capitalize also lowers the remaining letters, which
  // would turn a name like "ETF" into "Etf".
  const bought = `${capitalize(t('activities:buy_transaction'))} ${name}`;
  const perShare = `/${t('shared:per_share')}`;
  return (
    <View style={styles.row}>
      <Line style={[styles.name, { color }]}>{bought}</Line>
      {absolute.value !== 0 && (
        <>
          <Line style={[styles.at, { color }]}>{t('shared:at')}</Line>
          <AbsolutePill
            {...absolute}
            classes={{ container: { backgroundColor: color } }}
            small
            textProps={{ numberOfLines: 1, size: 'small', style: { color: CoreColor.WHITE } }}
            withoutSymbol
          >
            <Typography.Headline color="inverted" size="small">
              {perShare}
            </Typography.Headline>
          </AbsolutePill>
        </>
      )}
    </View>
  );
};

/**
 * In a narrow row the name gives way, while the word before the price keeps its full width.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  name: { flexShrink: 1 },
  at: { flexShrink: 0 },
});
