import { useAuth } from '@korvane/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { clearEdit, keepEdit } from '../store/drafts-slice';
import { getUserId } from '../store/selectors/user';
import { services } from '../store/services';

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

/**
 * Keeps the unsaved changes of something that was published when the server ends the session, which
 * closes the screen. They are deleted when the member saves them, takes them back or leaves the
 * screen.
 */
export const useKeptEdit = <Changes extends object>({
  key,
  isUnsaved,
  getChanges,
}: Options<Changes>) => {
  const auth = useAuth();
  // The store has forgotten the member by the time the screen closes.
  const [accountId] = useState(() => getUserId(services.store.getState()));
  const settle = useEffectEvent(() => {
    if (!key || !accountId) return;
    const place = { accountId, key };
    const isLost = isUnsaved && auth.isLost();
    services.store.dispatch(
      isLost ? keepEdit({ ...place, changes: getChanges() }) : clearEdit(place),
    );
  });
  useEffect(() => (isUnsaved ? () => settle() : undefined), [isUnsaved]);
  // Also if there were no unsaved changes, because the kept ones may be the same as what is stored.
  useEffect(() => () => settle(), []);
};
