import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';

let isOnline = true;
let hasChanged = false;
const listeners = new Set<() => void>();

/** Counts an unknown type of network as online, because some VPNs have one. */
const update = ({ type }: NetworkState) => {
  const isOnlineNow = type !== NetworkStateType.NONE;
  if (isOnlineNow === isOnline) return;
  isOnline = isOnlineNow;
  for (const listener of listeners) listener();
};

addNetworkStateListener((state) => {
  hasChanged = true;
  update(state);
});
// Android sends no event for the initial state. If it can't be read, the device counts as online.
getNetworkStateAsync().then(
  (state) => {
    if (!hasChanged) update(state);
  },
  () => {},
);

export const network = {
  isOnline: (): boolean => isOnline,
  subscribe(onChange: () => void): () => void {
    // A new function for each subscription, so that the same callback can be subscribed twice.
    const listener = () => onChange();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
