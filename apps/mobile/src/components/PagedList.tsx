import { useRetryWhenOnline } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useDynamicEffect } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { FlatList } from '../controls/FlatList';

type Props<Item> = ComponentProps<typeof FlatList<Item>> & {
  /** Set if the next page couldn't be loaded. */
  onRetryPage?: () => void;
};

/**
 * A list that loads its next page when the user reaches the end. After a failure, a button replaces
 * the footer. The end is then ignored, because the list reports it again whenever the footer
 * changes its height, and would request the page without end.
 */
export const PagedList = <Item,>({ onRetryPage, ...list }: Props<Item>) => (
  <FlatList
    {...list}
    {...(onRetryPage && {
      ListFooterComponent: <NextPageFailed isRefreshing={list.refreshing} onRetry={onRetryPage} />,
      onEndReached: undefined,
    })}
  />
);

type FailedProps = { isRefreshing?: boolean; onRetry: () => void };

/** Also tries again by itself when the network is back, and when the list was refreshed. */
const NextPageFailed = ({ isRefreshing = false, onRetry }: FailedProps) => {
  const { t } = useTranslation();
  useRetryWhenOnline(onRetry);
  useDynamicEffect(() => {
    if (!isRefreshing) onRetry();
  }, [isRefreshing]);
  return (
    <Button
      color="link"
      onPress={() => onRetry()}
      size="large"
      style={styles.next}
      type="plaintext"
    >
      {t('shared:try_again')}
    </Button>
  );
};

const styles = RStyleSheet.create({ next: { padding: 12 } });
