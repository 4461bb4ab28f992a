const listeners = new Set<() => void>();

/** Calls the listener after a link, a push message or a pressed notice has opened a screen. */
export const onFollowedLink = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * To be called before a link is followed. Returns how to report that its screen is open. The screens
 * that the link has added don't hear of it, because they load their data by themselves.
 */
export const prepareReport = () => {
  const known = [...listeners];
  return () => {
    for (const listener of known) if (listeners.has(listener)) listener();
  };
};
