const listeners = new Set<() => void>();

/**
 * Calls the listener whenever a portfolio's page is scrolled, or its contents get another length,
 * which moves them as well. Returns a function that removes the listener.
 */
export const listenToPageScroll = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const tellPageScroll = () => {
  for (const listener of listeners) listener();
};
