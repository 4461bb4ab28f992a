const EVENTS = ['online', 'offline'];

export const network = {
  /** Whether the device has a network. A server may still be unreachable. */
  isOnline: (): boolean => navigator.onLine !== false,
  /** Returns a function that ends the subscription. */
  subscribe(onChange: () => void): () => void {
    // Node.js has no such events.
    for (const event of EVENTS) globalThis.addEventListener?.(event, onChange);
    return () => {
      for (const event of EVENTS) removeEventListener(event, onChange);
    };
  },
};
