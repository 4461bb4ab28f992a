import type { FundShare } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { formatPercent } from '@korvane/utils';
import { groupBy, sortBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PercentageBar } from '../../../controls/PercentageBar';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { BREAKDOWNS, SecurityBreakdownTypes } from './breakdowns';

export type BreakdownProps = { type: SecurityBreakdownTypes; list: readonly FundShare[] };

type Props = BreakdownProps & {
  /** How many are shown; 0 means all. */
  limit?: number;
  withTitle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows one breakdown of a fund, largest share first. */
export const SecurityBreakdown = ({ type, list, limit = 5, withTitle = true, style }: Props) => {
  const { t } = useTranslation();
  const { push } = useNavigation();
  const items = getItems(type, list);
  const shown = limit ? items.slice(0, limit) : items;
  const hasMore = shown.length < items.length;
  const title = t(BREAKDOWNS[type].title);
  return (
    <View style={style}>
      {(withTitle || hasMore) && (
        <View style={styles.header}>
          {withTitle && (
            <Typography.Headline headingLevel={2} size="large" style={styles.title}>
              {title}
            </Typography.Headline>
          )}
          {hasMore && (
            <Typography
              aria-label={`${t('shared:show_all')}: ${title}`}
              color="link"
              onPress={() => push(ROUTE.SHARED_ROUTES.INSTRUMENT.BREAKDOWN, { type, list })}
              size="medium"
              style={styles.link}
              weight="bold"
            >
              {t('shared:show_all')}
            </Typography>
          )}
        </View>
      )}
      {shown.map((item, place) => (
        // Two holdings may have the same name.
        // biome-ignore lint/suspicious/noArrayIndexKey: the rank identifies the row.
        <Share key={place} {...item} isLast={place === shown.length - 1} type={type} />
      ))}
    </View>
  );
};

type ShareProps = FundShare & { type: SecurityBreakdownTypes; isLast: boolean };

const Share = ({ name, value, type, isLast }: ShareProps) => {
  const { t, i18n } = useTranslation();
  const { palette } = useTheme();
  const rendered = BREAKDOWNS[type].render(name, t);
  return (
    <View style={!isLast && styles.share}>
      <View style={styles.line}>
        {typeof rendered === 'string' ? (
          <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
            {rendered}
          </Typography.Headline>
        ) : (
          rendered
        )}
        <Typography.Numeric align="right" size="medium" style={styles.percentage}>
          {formatPercent(value / 100, { locale: i18n.language })}
        </Typography.Numeric>
      </View>
      <PercentageBar color={palette.linkActive} value={value} />
    </View>
  );
};

const getItems = (type: SecurityBreakdownTypes, list: readonly FundShare[]): FundShare[] => {
  const items =
    type === SecurityBreakdownTypes.sectors
      ? Object.entries(groupBy(list, ({ name }) => name))
          .map(([name, parts]) => ({ name, value: sumBy(parts, ({ value }) => value) }))
          .filter(({ value }) => value !== 0)
      : list;
  return sortBy(items, [({ value }) => -value]);
};

const styles = RStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginBottom: 24,
  },
  title: { flexShrink: 1 },
  link: { flexShrink: 0 },
  share: { marginBottom: 30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 5 },
  name: { flex: 1 },
  percentage: { minWidth: 90, marginLeft: 'auto' },
});
