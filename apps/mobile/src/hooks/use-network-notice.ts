import { Toast } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { useIsOnline } from './use-is-online';

/** Shorter changes aren't shown, such as in a tunnel or when a phone wakes up. */
const NOTICE_DELAY_MS = 3000;

/**
 * Shows a toast when the network is lost for more than a moment, and when it is back afterwards.
 */
export const useNetworkNotice = () => {
  const isOnline = useIsOnline();
  const isKnownOnline = useRef(true);

  useEffect(() => {
    if (isOnline === isKnownOnline.current) return;
    const timer = setTimeout(() => {
      isKnownOnline.current = isOnline;
      Toast.byType('network', { isConnected: isOnline });
    }, NOTICE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOnline]);
};
