const listeners = new Set<() => void>();

/** Calls the listener whenever a portfolio's page is scrolled. Returns a function that removes it. */
export const listenToPageScroll = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const tellPageScroll = () => {
  for (const listener of listeners) listener();
};
