import { isOutdated, isUpdateAvailable } from '@korvane/connections';
import {
  isAggregated,
  useDashboardConnection,
  useDashboardOverviewField,
  useDashboards,
} from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Page } from '../../../controls/Page';
import { HeaderTitle } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ConnectionPromptFactory } from '../../portfolio/connection/ConnectionPromptFactory';
import { ApiConnection } from '../connection/ApiConnection';
import { UpdatePortfolio } from '../connection/UpdatePortfolio';
import { DeletePortfolio } from './DeletePortfolio';
import { PortfolioForm } from './PortfolioForm';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS]: Props;
  }
}

type Props = { uuid: string };

/** The settings of one portfolio. Each field is saved when it changes. */
export const PortfolioSettingsScreen = makeScreen(function PortfolioSettings({ uuid }: Props) {
  const [dashboards] = useDashboards();
  const name = useDashboardOverviewField(uuid, 'name');
  const connection = useDashboardConnection(uuid);
  const own = dashboards.filter((dashboard) => !isAggregated(dashboard.uuid));
  // The fields are rendered after the portfolio is loaded, because they keep their initial values.
  const isKnown = own.some((dashboard) => dashboard.uuid === uuid);
  return (
    <Page
      contentContainerStyle={styles.filling}
      ListHeaderComponentStyle={styles.filling}
      style={styles.page}
      type={Page.TYPES.SCROLL}
    >
      <HeaderTitle title={name} />
      {isKnown && (
        <PortfolioContextProviderMobile uuid={uuid}>
          <View style={styles.content}>
            <ConnectionPromptFactory screen="settings" style={styles.prompt} />
            <PortfolioForm name={name} uuid={uuid} />
            <ApiConnection name={name} uuid={uuid} />
            {connection && !isOutdated(connection) && isUpdateAvailable(connection) && (
              <UpdatePortfolio
                connectionId={connection.id}
                connectionType={connection.type}
                style={styles.update}
                uuid={uuid}
              />
            )}
            <DeletePortfolio isLast={own.length === 1} style={styles.deletion} uuid={uuid} />
          </View>
        </PortfolioContextProviderMobile>
      )}
    </Page>
  );
});

const styles = RStyleSheet.create({
  page: { paddingHorizontal: 16 },
  filling: { flexGrow: 1 },
  content: { flexGrow: 1 },
  prompt: { marginBottom: 16 },
  update: { marginTop: 20 },
  deletion: { marginTop: 'auto', marginHorizontal: 16 },
});
