import type { TransactionRow } from '@korvane/portfolio';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { TEST_IDS } from '../../../../test-ids';
import { Transaction } from '../../../transactions/list/Transaction';
import { TransactionsList } from '../../../transactions/list/TransactionsList';
import { usePortfolioTransactionSections } from '../../../transactions/list/use-transaction-list';

type Props = Omit<ComponentProps<typeof TransactionsList>, 'renderItem' | 'sections'> & {
  transactions: readonly TransactionRow[];
  onAdd: (trade: TransactionRow) => void;
};

/** Trades by month, to choose one. */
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
          <Transaction {...item} disabled last={index === section.data.length - 1} />
        </Pressable>
      )}
      sections={sections}
    />
  );
};
