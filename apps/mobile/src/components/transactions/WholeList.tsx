import { ALL } from '@korvane/portfolio';
import { RStyleSheet, Spinner } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { useRefreshControl } from '../../controls/RefreshControl';
import { EmptyNotice, FailureNotice } from './Notices';
import { TransactionsFilter } from './TransactionsFilter';
import { TransactionsList } from './TransactionsList';
import { TransactionsSearch } from './TransactionsSearch';
import { usePortfolioTransactionFilter } from './use-transaction-filter';
import { usePortfolioTransactionList } from './use-transaction-list';
import { usePortfolioTransactionSearch } from './use-transaction-search';

/** All transactions, loaded page by page, with search and filter. */
export const WholeList = ({ autofocus }: { autofocus: boolean }) => {
  const [page, { fetchMore, refresh, retry }] = usePortfolioTransactionList(false);
  const { filter, loading, request, search, sections } = page;
  const typed = usePortfolioTransactionSearch();
  const [, { onChange: changeFilter }] = usePortfolioTransactionFilter();
  const showAll = () => {
    changeFilter(ALL);
    typed[1].onChange('');
  };

  const [isPulled, setPulled] = useState(false);
  if (isPulled && !loading) setPulled(false);
  const isOtherList =
    loading && request !== undefined && (request.filter !== filter || request.search !== search);
  const refreshControl = useRefreshControl({
    refreshing: isPulled || isOtherList,
    onRefresh() {
      refresh();
      setPulled(true);
    },
  });

  const isNextPage = Boolean(request?.offset);
  const failure = retry && <FailureNotice retry={retry} />;
  const isSearched = filter !== ALL || search !== '';
  return (
    <>
      <TransactionsFilter />
      <TransactionsList
        ListEmptyComponent={
          loading || failure ? undefined : (
            <EmptyNotice showAll={isSearched ? showAll : undefined} />
          )
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {loading && !isPulled && !isOtherList && <Spinner />}
            {isNextPage && failure}
          </View>
        }
        ListHeaderComponent={
          <View style={styles.header}>
            <TransactionsSearch autofocus={autofocus} search={typed} />
            {!isNextPage && failure}
          </View>
        }
        contentContainerStyle={styles.content}
        // The end is ignored while a page loads, because `SectionList` reports it again. After a
        // failure, the user has to retry.
        onEndReached={loading || retry ? undefined : fetchMore}
        onEndReachedThreshold={0.5}
        refreshControl={refreshControl}
        sections={sections}
        stickySectionHeadersEnabled
        style={styles.list}
        windowSize={31}
      />
    </>
  );
};

const styles = RStyleSheet.create({
  // As wide as the screen, because the list would cut off the focus outline of the field.
  list: { marginHorizontal: -16 },
  content: { paddingHorizontal: 16, paddingTop: 2 },
  header: { marginBottom: 16 },
  footer: { paddingVertical: 24 },
});
