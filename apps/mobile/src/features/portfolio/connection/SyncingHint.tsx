/*
 * Shows a loader and one sentence with the names of the portfolios that are still syncing. It
 * renders nothing on the page of a single portfolio or once the list is empty.
 */
import { useConnectionDataByDashboard } from '@korvane/connections';
import { isAggregated, isSyncing, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Loader } from '../../../controls/Loader';
import { useBannerStyles } from './BannerHead';

/** Lists on the aggregated page the portfolios whose data isn't included yet. */
export const SyncingHint = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const styles = useBannerStyles();
  const { uuid } = usePortfolioContext();
  const { allDashboards } = useConnectionDataByDashboard(uuid);
  // A portfolio that the user's aggregation leaves out isn't listed even while it syncs, because
  // the total doesn't wait for it.
  const missing = allDashboards.filter(
    ({ connection, use_for_aggregation }) => use_for_aggregation && isSyncing(connection),
  );
  if (!isAggregated(uuid) || missing.length === 0) return null;
  // Two portfolios named 'Savings' and 'Depot' are passed to the translation as 'Savings, Depot'.
  const name = missing.map((portfolio) => portfolio.name).join(', ');
  return (
    <View role="status" style={[styles.banner, styles.row, style]}>
      <Loader borderWidth={2} size={24} />
      <Typography size="medium" style={styles.title}>
        {t('portfolio_import:syncing_description', { name })}
      </Typography>
    </View>
  );
};
