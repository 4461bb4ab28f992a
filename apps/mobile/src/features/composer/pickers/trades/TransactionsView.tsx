import type { TransactionRow } from '@korvane/portfolio';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { Transaction } from '../../../../components/transactions/Transaction';
import { TransactionsList } from '../../../../components/transactions/TransactionsList';
import { usePortfolioTransactionSections } from '../../../../components/transactions/use-transaction-list';
import { TEST_IDS } from '../../../../test-ids';

type Props = Omit<ComponentProps<typeof TransactionsList>, 'renderItem' | 'sections'> & {
  transactions: readonly TransactionRow[];
  onAdd: (trade: TransactionRow) => void;
};

/** A list of trades by month, from which one is selected. */
export const TransactionsView = ({ transactions, onAdd, ...list }: Props) => {
  const sections = usePortfolioTransactionSections(transactions, false);
  return (
    <TransactionsList
      {...list}
      contentContainerStyle={styles.rows}
      renderItem={({ item, index, section }) => (
        <Touchable
          accessibilityRole="button"
          onPress={() => onAdd(item)}
          style={styles.row}
          testID={`${TEST_IDS.POST_CREATION.TRANSACTIONS.ITEM}_${item.id}`}
        >
          <Transaction {...item} preview last={index === section.data.length - 1} />
        </Touchable>
      )}
      sections={sections}
      style={styles.list}
    />
  );
};

const styles = RStyleSheet.create({
  // The list is as wide as the screen, so that it doesn't cut off the outline of a focused row.
  list: { marginHorizontal: -16 },
  rows: { paddingHorizontal: 16 },
  row: { outlineOffset: 4 },
});
