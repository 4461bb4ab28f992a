import { useIsLoggedIn } from '@korvane/auth';
import type { MutationOptions } from '@korvane/query';
import { type TextKey, useTranslation } from '@korvane/translations';
import { Analytics, EVENTS, Toast, useDynamicEffect } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import { GET_WATCHLIST_QUERY } from './documents';
import {
  type ListedItem,
  useAddWatchlistItemMutation,
  useDeleteWatchlistItemMutation,
  useShareWatchlistMutation,
  useUpdateWatchlistItemMutation,
} from './use-watchlist-mutations';
import { getListVariables, useGetWatchlistItemsQuery } from './use-watchlist-queries';

type Options = {
  /** The currency of the prices. */
  currency: string;
  /** Also loads the instruments with their prices. */
  extended?: boolean;
  /** Shows a message when an item was added or removed, and when a change failed. */
  notifications?: boolean;
  /** Sends no request for a guest. */
  skipForUnauthorized?: boolean;
};

/**
 * The user's watchlist. Each change shows at once on every screen, and is undone if the server
 * refuses it.
 */
export const useWatchlist = ({
  currency,
  extended = false,
  notifications = false,
  skipForUnauthorized = false,
}: Options) => {
  const { t } = useTranslation();
  const isLoggedIn = useIsLoggedIn();
  const query = useGetWatchlistItemsQuery({
    skip: skipForUnauthorized && !isLoggedIn,
    variables: getListVariables(currency, extended),
  });
  const { watchlist, loading, refetch } = query;

  // After signing in, the user has another list than the guest before.
  useDynamicEffect(() => {
    if (isLoggedIn) refetch();
  }, [isLoggedIn]);

  const renewIfLate = useRenewalOfLateAnswers({ loading, refetch });

  const tell = (event: string, textKey: TextKey, { isin }: ListedItem) => {
    if (notifications) Toast.success({ text: t(textKey) });
    Analytics.log(event, { isin, watchlist_length: watchlist.length });
  };
  const onError = () => {
    if (notifications) Toast.error();
    // The list may have been changed on another device.
    refetch();
  };

  const add = useAddWatchlistItemMutation({
    onCompleted: (item) => tell(EVENTS.ADD_WATCHLIST, 'shared:added_security_to_watchlist', item),
    onError,
  });
  const remove = useDeleteWatchlistItemMutation({
    onCompleted: (item) =>
      tell(EVENTS.WATCHLIST_REMOVE, 'shared:removed_security_from_watchlist', item),
    onError,
  });
  const updateItem = useUpdateWatchlistItemMutation({ onError });

  const isInWatchlist = (isin: string) => watchlist.some((item) => item.isin === isin);

  const addItem = (item: ListedItem, options?: MutationOptions) => {
    renewIfLate();
    // The answer doesn't have the prices that some screens show.
    return add(item, { refetchQueries: [GET_WATCHLIST_QUERY], ...options });
  };

  const deleteItem = ({ isin }: ListedItem) => {
    renewIfLate();
    return remove({ isin });
  };
  const reorderItem = ({ isin, order }: Required<ListedItem>) => {
    renewIfLate();
    return updateItem({ isin, order });
  };

  return {
    ...query,
    ...useShareWatchlistMutation(),
    isInWatchlist,
    addItem,
    deleteItem,
    reorderItem,
    toggleItem: ({ isin }: ListedItem) =>
      isInWatchlist(isin) ? deleteItem({ isin }) : addItem({ isin }),
    updateItem,
  };
};

type Request = Pick<ReturnType<typeof useGetWatchlistItemsQuery>, 'loading' | 'refetch'>;

/**
 * A list that was requested before a change and arrives after it would undo the change on screen.
 * Returns a function to call before each change, which then loads the list again after such an
 * answer.
 */
const useRenewalOfLateAnswers = ({ loading, refetch }: Request) => {
  const isLate = useRef(false);
  const renew = useEffectEvent(() => {
    if (isLate.current) refetch();
    isLate.current = false;
  });
  useEffect(() => {
    if (!loading) renew();
  }, [loading]);
  return () => {
    isLate.current = loading;
  };
};
