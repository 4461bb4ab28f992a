import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FoldingTitle } from '../../../components/search/FoldingTitle';
import { Search } from '../../../controls/Search/Search';
import { runListLinearLayoutAnimation } from '../../../navigation/layout-animations';
import { TEST_IDS } from '../../../test-ids';
import { type ImportChoice, ImportLocation } from './choices';
import { PortfolioImportList } from './PortfolioImportList';

type Props = {
  /** Rendered above the search field until it gets the focus. */
  header: ReactNode;
  /** Rendered in place of the results until the search field gets the focus. */
  children: ReactNode;
  onBrokerSelection: (choice: ImportChoice) => void;
  /** Hides the button that adds transactions by hand. */
  suppressManual?: boolean;
  isOnboarding?: boolean;
};

/** Searches a source by its name. */
export const PortfolioImportSearch = ({
  header,
  children,
  onBrokerSelection,
  suppressManual,
  isOnboarding,
}: Props) => {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  const [search, setSearch] = useState('');
  const show = (isSearching: boolean) => {
    runListLinearLayoutAnimation();
    setFocused(isSearching);
  };
  return (
    <View style={styles.page}>
      <FoldingTitle isShown={!focused}>{header}</FoldingTitle>
      <View style={styles.field}>
        <Search
          animatable
          cancelable={focused}
          classes={{ container: styles.wide }}
          clearable
          name="broker"
          onCancel={() => show(false)}
          onChange={setSearch}
          onFocus={() => !focused && show(true)}
          placeholder={t('portfolio_import:search_placeholder')}
          testID={TEST_IDS.PORTFOLIO_IMPORT.SEARCH_INPUT}
          value={search}
        />
      </View>
      {focused ? (
        <PortfolioImportList
          isOnboarding={isOnboarding}
          location={ImportLocation.SEARCH}
          onBrokerSelection={onBrokerSelection}
          search={search}
          suppressManual={suppressManual}
        />
      ) : (
        children
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1 },
  // Leaves space for the focus outline above the field.
  field: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 16, paddingTop: 2 },
  wide: { flex: 1, width: 'auto' },
});
