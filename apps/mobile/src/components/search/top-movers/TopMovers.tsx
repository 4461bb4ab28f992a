/*
 * Shows the strongest gainers and losers in one horizontal strip. Two queries that differ only in
 * their ordering are treated as one: they are renewed together, a skeleton covers both until each
 * has loaded, and the section disappears if either has failed or is empty. `mixTopMovers` then
 * merges them into the order of the cards.
 */
import { TopMoversOrdering } from '@korvane/gql';
import { useTopMovers } from '@korvane/search';
import { ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SHOW_FOCUSED } from '../../../controls/show-focused';
import { useRefetchFromBackgroundWhenConnected } from '../../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../../hooks/use-refetch-on-new-day';
import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { useCurrency } from '../../../store/selectors/settings';
import { EmptyComponent } from '../../EmptyComponent';
import { mixTopMovers } from './mix-top-movers';
import { TopMoversListItem } from './TopMoversListItem';
import { TopMoversListSkeleton } from './TopMoversListSkeleton';

/**
 * Applies to each direction, so up to six cards are requested.
 */
const LIMIT = 3;

/**
 * Separate from `TopMovers`, because an error boundary only catches what is thrown by components
 * below it. Errors from the hooks here are thus caught too.
 */
const TopMoversSection = () => {
  const { t } = useTranslation();
  const currency = useCurrency();
  // Held here rather than in the cards, so that a switch on one of them changes all.
  const [returnType, setReturnType] = useState<ReturnType>(ReturnType.RELATIVE);
  const gainers = useTopMovers({ currency, limit: LIMIT, ordering: TopMoversOrdering.TOP_GAINERS });
  const losers = useTopMovers({ currency, limit: LIMIT, ordering: TopMoversOrdering.TOP_LOSERS });
  const lists = [gainers, losers];

  // Renews both lists, so that gainers and losers don't come from different times.
  const renew = () => {
    for (const { refetch } of lists) refetch();
  };
  // The returns refer to the last close, so they are outdated after a night or a longer stay in
  // the background.
  useRefetchFromBackgroundWhenConnected(renew);
  useRefetchOnNewDay(renew);

  const isLoading = lists.some(({ initialLoading }) => initialLoading);
  // Gainers alone would suggest that everything rises, and losers alone that everything falls.
  const isMissing = lists.some(({ data, error }) => error || data.length === 0);
  // A list that is still loading can be empty, so the section is given up only once both have
  // finished. With three gainers and no losers it then vanishes altogether.
  if (isMissing && !isLoading) return null;
  return (
    <View style={styles.section}>
      <Typography.Headline color="secondary" headingLevel={2} size="small" style={styles.title}>
        {t('top_movers:title')}
      </Typography.Headline>
      {isLoading ? (
        <View style={styles.strip}>
          <TopMoversListSkeleton />
        </View>
      ) : (
        <ScrollView
          contentContainerStyle={styles.cards}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          {...SHOW_FOCUSED}
        >
          {mixTopMovers(gainers.data, losers.data).map(
            ({ symbol, instrument }) =>
              instrument && (
                <TopMoversListItem
                  key={symbol}
                  currency={currency}
                  instrument={instrument}
                  returnType={returnType}
                  setReturnType={setReturnType}
                />
              ),
          )}
        </ScrollView>
      )}
    </View>
  );
};

/** The instruments with the highest gains and losses of the day. Hidden if they can't be loaded. */
export const TopMovers = () => (
  <ErrorBoundary ErrorFallback={EmptyComponent} screen_name="TopMovers">
    <TopMoversSection />
  </ErrorBoundary>
);

/**
 * The margin of -16 in `strip` and the padding of 16 in `cards` cancel each other out: the first
 * card lines up with the title, yet cards scroll up to the edge. Change them together.
 */
const styles = RStyleSheet.create({
  section: { marginBottom: 12 },
  title: { marginVertical: 12 },
  // Extends over the padding of the page to the edges of the screen.
  strip: { marginHorizontal: -16 },
  cards: { gap: 8, paddingHorizontal: 16 },
});
