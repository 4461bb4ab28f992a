import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';

let isOnline = true;
let isTold = false;
const listeners = new Set<() => void>();

/** An unknown kind of network, such as that of some VPNs, is one all the same. */
const learn = ({ type }: NetworkState) => {
  const isOnlineNow = type !== NetworkStateType.NONE;
  if (isOnlineNow === isOnline) return;
  isOnline = isOnlineNow;
  for (const listener of listeners) listener();
};

addNetworkStateListener((state) => {
  isTold = true;
  learn(state);
});
// Android tells nothing by itself as long as nothing changes. Who gets no answer passes for online.
getNetworkStateAsync().then(
  (state) => {
    if (!isTold) learn(state);
  },
  () => {},
);

export const network = {
  isOnline: (): boolean => isOnline,
  subscribe(onChange: () => void): () => void {
    // One of its own, so that nobody ends the subscription of somebody else.
    const listener = () => onChange();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
