import { SessionStorage } from '@korvane/utils';
import { useSyncExternalStore } from 'react';

/**
 * Whether a banner is shown. Once hidden it stays so, wherever it stands, until the application is
 * started again.
 */
export const useRewindBannerVisibility = (key: string, initialVisibility = true) => {
  const text = useSyncExternalStore(
    (tell) => {
      SessionStorage.subscribe(key, tell);
      return () => SessionStorage.unsubscribe(key, tell);
    },
    () => SessionStorage.getItem(key),
  );
  const isVisible = text === 'true' || (text !== 'false' && initialVisibility);
  const setVisible = (next: boolean) => SessionStorage.setItem(key, JSON.stringify(next));
  return [isVisible, setVisible] as const;
};
