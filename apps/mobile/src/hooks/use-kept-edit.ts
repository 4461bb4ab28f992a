import { useState } from 'react';
import { clearEdit, keepEdit } from '../store/drafts-slice';
import { getUserId } from '../store/selectors/user';
import { services } from '../store/services';
import { useKeepUnsaved } from './use-keep-unsaved';

type Options<Changes> = {
  /** Names what is edited. Nothing is kept without it. */
  key: string | undefined;
  isUnsaved: boolean;
  getChanges: () => Changes;
};

/** The changes that `useKeptEdit` has kept for the signed-in member. */
export const findKeptEdit = <Changes extends object>(key: string | undefined) => {
  const { auth, drafts } = services.store.getState();
  return drafts.edits[auth.user?.id ?? '']?.[key ?? ''] as Changes | undefined;
};

/** Keeps the unsaved changes of something that was published, as `useKeepUnsaved` describes. */
export const useKeptEdit = <Changes extends object>({
  key,
  isUnsaved,
  getChanges,
}: Options<Changes>) => {
  // The store has forgotten the member by the time the screen closes.
  const [accountId] = useState(() => getUserId(services.store.getState()));
  const place = key && accountId ? { accountId, key } : undefined;
  const { dispatch } = services.store;
  useKeepUnsaved({
    isUnsaved,
    read: () => (place ? getChanges() : undefined),
    keep: (changes) => place && dispatch(keepEdit({ ...place, changes })),
    forget: () => place && dispatch(clearEdit(place)),
  });
};
