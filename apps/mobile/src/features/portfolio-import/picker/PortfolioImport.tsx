/*
 * Shows the import sources in one tab per category, below a search field whose results replace the
 * tabs while it is in use. Choices from the tabs and from the search both end in select, which
 * tells the caller and then opens the next screen. The rows of the custom assets tab are the
 * exception: they open the transaction form themselves, so onClickConnection isn't called for
 * them.
 */
import {
  ConnectivityTracker,
  CustomSlug,
  PortfolioImportCategoryClient,
} from '@korvane/connections';
import { PortfolioImportCategory } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { useMountEffect } from '@korvane/utils';
import { type ReactNode, useState } from 'react';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { TEST_IDS } from '../../../test-ids';
import { CustomAssetImportList } from './CustomAssetImportList';
import {
  type ImportChoice,
  ImportLocation,
  useCustomPortfolioSelection,
  usePortfolioImportSelection,
} from './choices';
import { PortfolioImportList } from './PortfolioImportList';
import { PortfolioImportSearch } from './PortfolioImportSearch';

const { POPULAR, BROKERS, EXCHANGES, WALLETS } = PortfolioImportCategory;
const { CUSTOM } = PortfolioImportCategoryClient;
/**
 * The order of the tabs. The index state counts into this array, so 0 is POPULAR and 4 is CUSTOM.
 */
const CATEGORIES = [POPULAR, BROKERS, EXCHANGES, WALLETS, CUSTOM];

type Props = {
  /** Rendered above the search field. */
  header: ReactNode;
  /** Called before a choice opens the next screen. */
  onClickConnection?: () => void;
  isOnboarding?: boolean;
};

/** Lets the user choose the source of a new portfolio. */
export const PortfolioImport = ({ header, onClickConnection, isOnboarding = false }: Props) => {
  const { t } = useTranslation();
  // Kept here and not inside the tabs, because the search unmounts them. After a cancelled search,
  // index 2 still leads back to the exchanges.
  const [index, setIndex] = useState(0);
  const selectSource = usePortfolioImportSelection({ isOnboarding });
  const selectCustom = useCustomPortfolioSelection({ isOnboarding });
  // Runs on mount only, so that changing tabs doesn't log another start.
  useMountEffect(ConnectivityTracker.started);
  useConnectivityCancelled();

  // Only the choice with the slug KORVANE has its features at the top level. If they are missing,
  // the empty list leads to the screen with all alternatives.
  const select = (choice: ImportChoice) => {
    onClickConnection?.();
    if (choice.slug === CustomSlug.KORVANE) selectCustom(choice.features ?? []);
    else selectSource(choice);
  };
  return (
    <PortfolioImportSearch header={header} isOnboarding={isOnboarding} onBrokerSelection={select}>
      <TabView
        navigationState={{
          index,
          routes: CATEGORIES.map((key) => ({ key, title: t(`portfolio_import:${key}`) })),
        }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (
          <PortfolioImportListFactory
            category={route.key}
            isOnboarding={isOnboarding}
            location={ImportLocation.TAB}
            onBrokerSelection={select}
          />
        )}
        TabBarComponent={TextWidthTabBar}
        testID={TEST_IDS.TABVIEW.PORTFOLIO_IMPORT}
      />
    </PortfolioImportSearch>
  );
};

type FactoryProps = {
  category: (typeof CATEGORIES)[number];
  isOnboarding: boolean;
  location: ImportLocation;
  onBrokerSelection: (choice: ImportChoice) => void;
};

/**
 * CUSTOM has to be handled first, since PortfolioImportList accepts only the categories of
 * PortfolioImportCategory.
 */
const PortfolioImportListFactory = ({ category, isOnboarding, ...props }: FactoryProps) =>
  category === CUSTOM ? (
    <CustomAssetImportList isOnboarding={isOnboarding} />
  ) : (
    <PortfolioImportList {...props} category={category} isOnboarding={isOnboarding} />
  );
