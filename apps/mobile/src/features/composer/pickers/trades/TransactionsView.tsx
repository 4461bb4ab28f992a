import type { TransactionRow } from '@korvane/portfolio';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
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
      renderItem={({ item, index, section }) => (
        <Pressable
          onPress={() => onAdd(item)}
          role="button"
          testID={`${TEST_IDS.POST_CREATION.TRANSACTIONS.ITEM}_${item.id}`}
        >
          <Transaction {...item} preview last={index === section.data.length - 1} />
        </Pressable>
      )}
      sections={sections}
    />
  );
};
