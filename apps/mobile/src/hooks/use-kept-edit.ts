import { useAuth } from '@korvane/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { clearEdit, keepEdit } from '../store/drafts-slice';
import { getUserId } from '../store/selectors/user';
import { services } from '../store/services';

type Options<Changes> = {
  /** Names what is edited. Nothing is kept without it. */
  key: string | undefined;
  /** Returns the unsaved changes, if there are any. */
  getChanges: () => Changes | undefined;
};

/** The changes that `useKeptEdit` has kept for the signed-in member. */
export const findKeptEdit = <Changes extends object>(key: string | undefined) => {
  const { auth, drafts } = services.store.getState();
  return drafts.edits[auth.user?.id ?? '']?.[key ?? ''] as Changes | undefined;
};

/**
 * Keeps the unsaved changes of something that was published when the server ends the session, which
 * closes the screen. They are deleted when the member leaves the screen.
 */
export const useKeptEdit = <Changes extends object>({ key, getChanges }: Options<Changes>) => {
  const auth = useAuth();
  // The store has forgotten the member by the time the screen closes.
  const [accountId] = useState(() => getUserId(services.store.getState()));
  const close = useEffectEvent(() => {
    if (!key || !accountId) return;
    const changes = auth.isLoggedIn() ? undefined : getChanges();
    const place = { accountId, key };
    services.store.dispatch(changes ? keepEdit({ ...place, changes }) : clearEdit(place));
  });
  useEffect(() => () => close(), []);
};
