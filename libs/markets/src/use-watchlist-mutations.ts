import { Currency } from '@korvane/gql';
import {
  changeInTurn,
  type MutationOptions,
  type QueryClient,
  type TypedDocumentNode,
  useQueryClient,
} from '@korvane/query';
import { useState } from 'react';
import {
  ADD_WATCHLIST_ITEM_MUTATION,
  DELETE_WATCHLIST_ITEM_MUTATION,
  GET_WATCHLIST_QUERY,
  SHARE_WATCHLIST_MUTATION,
  UPDATE_WATCHLIST_ITEM_MUTATION,
} from './documents';
import { getListVariables } from './use-watchlist-queries';

/** Without `order`, the item is added at the end. */
export type ListedItem = { isin: string; order?: number };

interface Callbacks<Result> {
  onCompleted?: (result: Result) => void;
  onError?: (error: unknown) => void;
}

/** Loads the list without prices, so the currency doesn't matter. */
const NAMES_ALONE = getListVariables(Currency.EUR, false);

type ItemMutation<Item extends ListedItem> = {
  mutation: TypedDocumentNode<unknown, Item>;
  /** The expected answer. It's applied to the list before the server has answered. */
  getAnswer: (item: Item) => object;
};

/** Returns a function that changes one item. It never rejects, but calls one of the callbacks. */
const useItemMutation = <Item extends ListedItem>(
  { mutation, getAnswer }: ItemMutation<Item>,
  { onCompleted, onError }: Callbacks<Item> = {},
) => {
  const client = useQueryClient();
  return async (item: Item, options?: MutationOptions) => {
    try {
      await changeInTurn(client, {
        records: ['Watchlist'],
        mutation,
        variables: item,
        expected: getAnswer(item),
        query: GET_WATCHLIST_QUERY,
        queryVariables: NAMES_ALONE,
        options,
      });
    } catch (error) {
      onError?.(error);
      return;
    }
    onCompleted?.(item);
  };
};

const ADD: ItemMutation<ListedItem> = {
  mutation: ADD_WATCHLIST_ITEM_MUTATION,
  getAnswer: ({ isin, order = 0 }) => ({
    addWatchlistItem: { __typename: 'WatchlistItem', isin, order },
  }),
};
const DELETE: ItemMutation<ListedItem> = {
  mutation: DELETE_WATCHLIST_ITEM_MUTATION,
  getAnswer: () => ({ deleteWatchlistItem: true }),
};
const UPDATE: ItemMutation<Required<ListedItem>> = {
  mutation: UPDATE_WATCHLIST_ITEM_MUTATION,
  getAnswer: ({ isin }) => ({ updateWatchlistItem: { __typename: 'WatchlistItem', isin } }),
};

export const useAddWatchlistItemMutation = (callbacks?: Callbacks<ListedItem>) =>
  useItemMutation(ADD, callbacks);

export const useDeleteWatchlistItemMutation = (callbacks?: Callbacks<ListedItem>) =>
  useItemMutation(DELETE, callbacks);

export const useUpdateWatchlistItemMutation = (callbacks?: Callbacks<Required<ListedItem>>) =>
  useItemMutation(UPDATE, callbacks);

/**
 * The share code of the user's watchlist after it was requested, and a function that requests it.
 */
export const useShareWatchlistMutation = ({ onCompleted, onError }: Callbacks<string> = {}) => {
  const client = useQueryClient();
  const [code, setCode] = useState('');

  const getCode = (options?: MutationOptions) =>
    requestCode(client, options).then(
      (newCode) => {
        setCode(newCode);
        onCompleted?.(newCode);
      },
      (error) => onError?.(error),
    );
  return { code, getCode };
};

const requestCode = async (client: QueryClient, options?: MutationOptions) => {
  const { data } = await client.mutate(SHARE_WATCHLIST_MUTATION, options);
  if (!data?.shared) throw new Error('The answer holds no code.');
  return data.shared.code;
};
