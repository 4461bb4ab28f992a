import { EmptyNotice, FailureNotice } from './Notices';
import { TransactionsList } from './TransactionsList';
import { usePortfolioTransactionList } from './use-transaction-list';
import { WholeList } from './WholeList';

type Props = { overview?: boolean; autofocus?: boolean };

/** The transactions of the surrounding context: the newest ones, or all with search and filter. */
export const Transactions = ({ overview = true, autofocus = false }: Props) =>
  overview ? <NewestTransactions /> : <WholeList autofocus={autofocus} />;

const NewestTransactions = () => {
  const [{ sections, loading }, { retry }] = usePortfolioTransactionList(true);
  if (sections.length > 0) return <TransactionsList sections={sections} />;
  if (retry) return <FailureNotice retry={retry} />;
  return loading ? null : <EmptyNotice />;
};
