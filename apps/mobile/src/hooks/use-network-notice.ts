import { Toast } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { useIsOnline } from './use-is-online';

/** A tunnel, or a phone that wakes up, is no news. */
const SETTLED_AFTER_MS = 3000;

/** Says when the network is gone for more than a moment, and when it has come back since. */
export const useNetworkNotice = () => {
  const isOnline = useIsOnline();
  const isKnownOnline = useRef(true);

  useEffect(() => {
    if (isOnline === isKnownOnline.current) return;
    const timer = setTimeout(() => {
      isKnownOnline.current = isOnline;
      Toast.byType('network', { isConnected: isOnline });
    }, SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isOnline]);
};
