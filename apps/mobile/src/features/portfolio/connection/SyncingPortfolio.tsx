import { createUseConnectionInfo } from '@korvane/connections';
import type { ConnectionOverviewFragment } from '@korvane/gql';
import { isInitialFlanksConnection, useDashboardOverviewField } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { useSafeImageSrc } from '@korvane/utils';
import { useImageBucketUri } from '../../../hooks/use-image-bucket-uri';
import { SyncingPortfolioLayout } from './SyncingPortfolioLayout';

const useConnectionInfo = createUseConnectionInfo(useImageBucketUri);

type Props = { connection: ConnectionOverviewFragment; uuid: string };

/** Shown in place of a portfolio until its first data is loaded. */
export const SyncingPortfolio = ({ connection, uuid }: Props) => {
  const { t } = useTranslation();
  const dashboardName = useDashboardOverviewField(uuid, 'name');
  const { name, logo } = useConnectionInfo({ connection, dashboardName });
  // This import takes so long that a progress bar would seem to be stuck.
  const isLong = isInitialFlanksConnection(connection);
  const source = isLong ? 'syncing_flanks' : 'syncing';
  return (
    <SyncingPortfolioLayout
      {...useSafeImageSrc(logo)}
      description={t(`portfolio_import:${source}_description`, { name })}
      title={t(`portfolio_import:${source}_title`)}
      withProgressBar={!isLong}
    />
  );
};
