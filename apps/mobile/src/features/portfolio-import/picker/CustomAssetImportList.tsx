/*
 * Lists the kinds of asset that have no import source and opens the transaction form for the one
 * the user presses. The options supply a title and a category for each row, and the row looks up
 * its logo by that category. A press navigates from the row itself, so no choice is passed back to
 * the parent.
 */
import { NO_SOURCE, useCustomAssetImportOptions } from '@korvane/connections';
import type { InstrumentCategoryEnum } from '@korvane/gql';
import { RStyleSheet } from '@korvane/ui-kit';
import { SecurityLogo } from '../../../components/Instrument/SecurityLogo';
import { useInstrument } from '../../../components/Instrument/use-instrument';
import { getTransactionFormCategory } from '../../../components/transactions/form-categories';
import { FlatList } from '../../../controls/FlatList';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { ListItemView } from './ListItemView';

type Props = { isOnboarding: boolean };

/** The categories of assets that no bank or broker holds, such as houses, art and cars. */
export const CustomAssetImportList = ({ isOnboarding }: Props) => (
  <FlatList
    contentContainerStyle={styles.content}
    data={useCustomAssetImportOptions()}
    keyExtractor={({ category }) => category}
    renderItem={({ item }) => <CustomAssetItem {...item} isOnboarding={isOnboarding} />}
  />
);

type ItemProps = Props & { title: string; category: InstrumentCategoryEnum };

const CustomAssetItem = ({ title, category, isOnboarding }: ItemProps) => {
  const { logo } = useInstrument({ category, logo: '' });
  // The category decides which tab of the form is open at first. NO_SOURCE takes the place of a
  // source's slug.
  const add = () =>
    openTransactionForm(null, {
      slug: NO_SOURCE,
      defaultActiveTab: getTransactionFormCategory(category),
      isOnboarding,
    });
  return (
    <ListItemView
      iconContent={<SecurityLogo size="large" source={logo} />}
      onSelect={add}
      title={title}
    />
  );
};

const styles = RStyleSheet.create({ content: { paddingHorizontal: 16, paddingVertical: 8 } });
