import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FoldingTitle } from '../../../components/search/FoldingTitle';
import { runListLinearLayoutAnimation } from '../../../navigation/layout-animations';
import { TEST_IDS } from '../../../test-ids';
import { Search } from '../../../ui-kit/Search/Search';
import { type ImportChoice, ImportLocation } from './choices';
import { PortfolioImportList } from './PortfolioImportList';

type Props = {
  /** Above the field, until somebody searches. */
  header: ReactNode;
  /** Until then in the place of the results. */
  children: ReactNode;
  onBrokerSelection: (choice: ImportChoice) => void;
  /** Entering things by hand is no help here. */
  suppressManual?: boolean;
  isOnboarding?: boolean;
};

/** Finds a source by its name. */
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
  // The frame of the focus needs room above the field.
  field: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 16, paddingTop: 2 },
  wide: { flex: 1, width: 'auto' },
});
