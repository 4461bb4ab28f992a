import { useDashboardSoldPositions } from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Page } from '../../../controls/Page';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useCurrentFigures } from '../use-current-figures';
import { SoldPosition } from './SoldPosition';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.SOLD_POSITIONS]: Props;
  }
}

type Props = { uuid: string; shared?: boolean };

/** Shows all completely and partially sold positions of a portfolio. */
const SoldPositions = ({ uuid, shared }: Props) => {
  const [index, setIndex] = useState(0);
  const sold = useDashboardSoldPositions(uuid);
  useCurrentFigures(uuid);
  const routes = Object.entries(sold)
    .filter(([, { hidden }]) => !hidden)
    .map(([key, { title, positions }]) => ({ key, title, positions }));
  const hasTabs = routes.length > 1;
  return (
    <Page hasNavigation>
      <PortfolioContextProviderMobile shared={shared} uuid={uuid}>
        <TabView
          // The selected list may have become empty.
          navigationState={{ index: routes[index] ? index : 0, routes }}
          onIndexChange={setIndex}
          renderScene={({ route }) => (
            <FlatList
              contentContainerStyle={styles.list}
              data={route.positions}
              keyExtractor={({ isin }) => isin}
              renderItem={({ item }) => <SoldPosition position={item} />}
            />
          )}
          renderTabBar={hasTabs ? undefined : () => null}
          swipeEnabled={hasTabs}
          TabBarComponent={TextWidthTabBar}
        />
      </PortfolioContextProviderMobile>
    </Page>
  );
};

export const SoldPositionsScreen = makeScreen(SoldPositions, { safeAreaProps: { skip: true } });

const styles = RStyleSheet.create({ list: { padding: 16 } });
