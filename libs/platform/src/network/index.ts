const EVENTS = ['online', 'offline'];

/** Whether the device has a network at all; a server may be out of reach all the same. */
export const network = {
  isOnline: (): boolean => navigator.onLine !== false,
  /** The function returned ends the subscription. */
  subscribe(onChange: () => void): () => void {
    for (const event of EVENTS) addEventListener(event, onChange);
    return () => {
      for (const event of EVENTS) removeEventListener(event, onChange);
    };
  },
};
