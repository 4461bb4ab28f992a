import { network } from '@korvane/platform';
import { useSyncExternalStore } from 'react';

export const useIsOnline = () => useSyncExternalStore(network.subscribe, network.isOnline);
