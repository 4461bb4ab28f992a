import { SessionStorage } from '@korvane/utils';
import { useSyncExternalStore } from 'react';

/**
 * Whether a banner is shown. After it was hidden, all banners with the same key stay hidden until
 * the application restarts.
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
