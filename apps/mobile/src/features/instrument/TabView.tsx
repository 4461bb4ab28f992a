import { INSTRUMENT_ACTIVITY_FILTERS, useActivityFilters } from '@korvane/activities';
import type { InstrumentDetails } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ROOM_BELOW } from '../../components/MenuButton';
import { CollapsibleTabView } from '../../controls/TabView/CollapsibleTabView';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import { useShownTab } from '../../controls/TabView/use-shown-tab';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { NextStep } from '../../navigation/NextStep';
import { useScrollDisabled } from '../../store/selectors/helpers';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { DiscussionFilter } from './discussion/DiscussionFilter';
import { FundamentalsTab } from './fundamentals/FundamentalsTab';
import { GeneralInformation } from './GeneralInformation';
import { usePortfolioPosition } from './position/use-portfolio-position';
import { getRoutes, SecurityTab } from './tabs';

const DiscussionTab = makeLazyComponent(
  async () => (await import('./discussion/DiscussionTab')).DiscussionTab,
);
const DividendsTab = makeLazyComponent(
  async () => (await import('./dividends/DividendsTab')).DividendsTab,
);
const PortfolioTab = makeLazyComponent(
  async () => (await import('./position/PortfolioTab')).PortfolioTab,
);

type Props = Pick<ComponentProps<typeof CollapsibleTabView>, 'makeScrollTrans'> & {
  instrument: InstrumentDetails;
  /** Shown instead of the tabs until the details are loaded. */
  substitute?: ReactNode;
};

/** The tabs of the page. The price above them scrolls away. */
export const TabView = ({ instrument, makeScrollTrans, substitute }: Props) => {
  const { t, i18n } = useTranslation();
  const { symbol } = instrument;
  const position = usePortfolioPosition({
    symbol,
    currency: useCurrency(),
    locale: i18n.language,
  });
  const routes = getRoutes({
    instrument,
    hasPosition: useIsHeld(position),
    t,
  });
  // The portfolio tab is added later, because the position is loaded separately.
  const tabs = useShownTab(SecurityTab.FUNDAMENTALS)(routes);
  const { setSelected, ...discussion } = useActivityFilters({
    filterTypes: INSTRUMENT_ACTIVITY_FILTERS,
  });
  const [choices, setChoices] = useState(0);

  return (
    <CollapsibleTabView
      makeScrollTrans={makeScrollTrans}
      {...tabs}
      renderScene={({ route: { index, key } }) => {
        if (substitute) return <View>{substitute}</View>;
        switch (key) {
          case SecurityTab.FUNDAMENTALS:
            return (
              <NextStep>
                <FundamentalsTab index={index} instrument={instrument} />
              </NextStep>
            );
          case SecurityTab.PORTFOLIO:
            return (
              <PortfolioTab
                data={position}
                index={index}
                instrument={instrument}
                style={styles.inset}
              />
            );
          case SecurityTab.DIVIDENDS:
            return <DividendsTab index={index} instrument={instrument} style={styles.inset} />;
          case SecurityTab.DISCUSSION:
            return (
              <DiscussionTab
                choices={choices}
                filter={discussion.selected}
                index={index}
                symbol={symbol}
              />
            );
          default:
            return null;
        }
      }}
      renderScrollHeader={() => <GeneralInformation instrument={instrument} />}
      renderTabBar={(bar) =>
        !substitute && (
          <View style={styles.bar}>
            <View style={styles.tabs}>
              <TextWidthTabBar {...bar} />
            </View>
            {routes[tabs.navigationState.index]?.key === SecurityTab.DISCUSSION && (
              <DiscussionFilter
                {...discussion}
                onChoose={(order) => {
                  setSelected(order);
                  setChoices(choices + 1);
                }}
              />
            )}
          </View>
        )
      }
      sceneContainerStyle={!substitute && styles.scene}
      scrollEnabled={!useScrollDisabled()}
      testID={TEST_IDS.TABVIEW.SECURITY_DETAILS}
    />
  );
};

/** Whether the position is loaded. After that, it stays true while parts of it are refetched. */
const useIsHeld = ({ hasData, initialLoading }: ReturnType<typeof usePortfolioPosition>) => {
  const [wasHeld, setWasHeld] = useState(false);
  const isHeld = hasData && (wasHeld || !initialLoading);
  if (isHeld !== wasHeld) setWasHeld(isHeld);
  return isHeld;
};

const styles = RStyleSheet.create({
  bar: { flexDirection: 'row' },
  tabs: { flex: 1 },
  scene: { paddingTop: 16, paddingBottom: ROOM_BELOW },
  inset: { paddingHorizontal: 16 },
});
