import { RStyleSheet } from '@korvane/ui-kit';
import { ActivityIndicator } from '../../../../components/ActivityIndicator';
import { EmptyNotice, FailureNotice } from '../../../../components/transactions/Notices';
import { Page } from '../../../../controls/Page';
import { makeScreen } from '../../../../navigation/make-screen';
import { ROUTE } from '../../../../navigation/route';
import { useNavigation } from '../../../../navigation/use-navigation';
import { usePostCreationContext } from '../../post-creation-context';
import { getActivityTransaction } from './get-activity-transaction';
import { SelectDashboard } from './SelectDashboard';
import { TransactionsView } from './TransactionsView';
import { usePostCreationTransactions } from './use-post-creation-transactions';

/** Selects the trade that the post shows. */
export const TransactionsScreen = makeScreen(function Transactions() {
  const { navigate } = useNavigation();
  const { handleChange } = usePostCreationContext();
  const { dashboards, fetchingMore, initialLoading, retry, setUUID, uuid, ...list } =
    usePostCreationTransactions();

  return (
    <Page hasNavigation hasPadding style={styles.page}>
      <SelectDashboard dashboards={dashboards} selectUUID={setUUID} uuid={uuid} />
      <TransactionsView
        ListEmptyComponent={
          initialLoading ? (
            <ActivityIndicator active />
          ) : retry ? (
            <FailureNotice retry={retry} />
          ) : (
            <EmptyNotice />
          )
        }
        ListFooterComponent={<ActivityIndicator active={fetchingMore} />}
        onAdd={(trade) => {
          handleChange({ transaction: getActivityTransaction(trade) });
          navigate(ROUTE.POST_CREATION.GENERAL);
        }}
        onEndReached={list.onEndReached}
        transactions={list.transactions}
      />
    </Page>
  );
});

const styles = RStyleSheet.create({ page: { paddingTop: 12 } });
