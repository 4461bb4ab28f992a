import { type QueryClient, useQueryClient } from '@korvane/query';
import { useState } from 'react';
import { changeInTurn } from './change-in-turn';
import {
  ADD_WATCHLIST_ITEM_MUTATION,
  DELETE_WATCHLIST_ITEM_MUTATION,
  SHARE_WATCHLIST_MUTATION,
  UPDATE_WATCHLIST_ITEM_MUTATION,
} from './documents';

/** Without a place, the item comes last. */
export type ListedItem = { isin: string; order?: number };

interface Callbacks<Result> {
  onCompleted?: (result: Result) => void;
  onError?: (error: unknown) => void;
}

export type MutationOptions = Omit<
  Parameters<typeof changeInTurn>[2],
  'variables' | 'optimisticResponse'
>;

type ItemMutation<Item extends ListedItem> = {
  document: Parameters<QueryClient['mutate']>[0];
  /** What the server answers when it agrees: the list changes before it does. */
  getAnswer: (item: Item) => object;
};

/** Gives a function that changes one item and never rejects: the callbacks tell the outcome. */
const useItemMutation = <Item extends ListedItem>(
  { document, getAnswer }: ItemMutation<Item>,
  { onCompleted, onError }: Callbacks<Item> = {},
) => {
  const client = useQueryClient();
  return async (item: Item, options?: MutationOptions) => {
    try {
      await changeInTurn(client, document, {
        ...options,
        variables: item,
        optimisticResponse: getAnswer(item),
      });
    } catch (error) {
      onError?.(error);
      return;
    }
    onCompleted?.(item);
  };
};

const ADD: ItemMutation<ListedItem> = {
  document: ADD_WATCHLIST_ITEM_MUTATION,
  getAnswer: ({ isin, order = 0 }) => ({
    addWatchlistItem: { __typename: 'WatchlistItem', isin, order },
  }),
};
const DELETE: ItemMutation<ListedItem> = {
  document: DELETE_WATCHLIST_ITEM_MUTATION,
  getAnswer: () => ({ deleteWatchlistItem: true }),
};
const UPDATE: ItemMutation<Required<ListedItem>> = {
  document: UPDATE_WATCHLIST_ITEM_MUTATION,
  getAnswer: ({ isin }) => ({ updateWatchlistItem: { __typename: 'WatchlistItem', isin } }),
};

export const useAddWatchlistItemMutation = (callbacks?: Callbacks<ListedItem>) =>
  useItemMutation(ADD, callbacks);

export const useDeleteWatchlistItemMutation = (callbacks?: Callbacks<ListedItem>) =>
  useItemMutation(DELETE, callbacks);

export const useUpdateWatchlistItemMutation = (callbacks?: Callbacks<Required<ListedItem>>) =>
  useItemMutation(UPDATE, callbacks);

/** The code under which others find the person's list, once it was asked for. */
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
