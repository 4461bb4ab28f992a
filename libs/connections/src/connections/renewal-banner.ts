import { SessionStorage } from '@korvane/utils';
import { useCallback, useSyncExternalStore } from 'react';

type Id = number | string | null | undefined;

const getKey = (id: Id) => `renew-banner-visibility-${id}`;

/** Whether this connection was renewed since the application started. */
export const useSessionBannerShownState = (id: Id): boolean => {
  const subscribe = useCallback(
    (tell: () => void) => {
      const key = getKey(id);
      SessionStorage.subscribe(key, tell);
      return () => SessionStorage.unsubscribe(key, tell);
    },
    [id],
  );
  const text = useSyncExternalStore(subscribe, () =>
    id ? SessionStorage.getItem(getKey(id)) : null,
  );
  return text === 'true';
};

export const useMarkBannerSessionShown = () => markBannerSessionShown;

const markBannerSessionShown = (id: Id) => {
  if (id) SessionStorage.setItem(getKey(id), 'true');
};
