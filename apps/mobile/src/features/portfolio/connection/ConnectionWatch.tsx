import { useProcessingConnection } from '@korvane/connections';
import type { ConnectionOverviewFragment } from '@korvane/gql';
import { type DashboardOverview, isSyncing } from '@korvane/portfolio';
import { followToPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { noteSeen } from '../../portfolio-import/web-form/seen-portfolios';
import { useTriggerOnSecondDashboardSharing } from '../sharing-prompt/use-trigger-on-second-dashboard-sharing';

/**
 * Waits for the data of all syncing connections and not only for the open page, because a bank can
 * add several accounts at once and the aggregated portfolio includes them.
 */
export const ConnectionWatch = ({ dashboards }: { dashboards: readonly DashboardOverview[] }) =>
  dashboards.map(
    ({ connection, uuid }) =>
      connection &&
      isSyncing(connection) && <Watch connection={connection} key={uuid} uuid={uuid} />,
  );

const Watch = ({ connection, uuid }: { connection: ConnectionOverviewFragment; uuid: string }) => {
  const offerSharing = useTriggerOnSecondDashboardSharing();
  useProcessingConnection({
    connection,
    uuid,
    onSuccess: (filled) => {
      noteSeen({ connection, uuid });
      offerSharing(filled);
    },
    onToastPress: followToPortfolioTab,
  });
  return null;
};
