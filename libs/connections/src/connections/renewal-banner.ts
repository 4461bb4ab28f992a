/*
 * Marks a connection as renewed in session storage and lets components follow that mark. The key
 * contains the type as well as the id, so writer and reader must pass the same pair.
 */
import type { ConnectionType } from '@korvane/gql';
import { SessionStorage } from '@korvane/utils';
import { useCallback, useSyncExternalStore } from 'react';

type Id = number | null | undefined;
type Type = ConnectionType | undefined;

const getKey = (id: Id, type: Type) => `renew-banner-visibility-${type}-${id}`;

/** Whether this connection was renewed since the application started. */
export const useSessionBannerShownState = (id: Id, type: Type): boolean => {
  // Kept stable, because `useSyncExternalStore` subscribes anew whenever this function changes.
  const subscribe = useCallback(
    (tell: () => void) => {
      const key = getKey(id, type);
      SessionStorage.subscribe(key, tell);
      return () => SessionStorage.unsubscribe(key, tell);
    },
    [id, type],
  );
  // Without an id there is no mark to read, and the hook returns false.
  const text = useSyncExternalStore(subscribe, () =>
    id ? SessionStorage.getItem(getKey(id, type)) : null,
  );
  return text === 'true';
};

export const useMarkBannerSessionShown = () => markBannerSessionShown;

const markBannerSessionShown = (id: Id, type: Type) => {
  if (id) SessionStorage.setItem(getKey(id, type), 'true');
};
