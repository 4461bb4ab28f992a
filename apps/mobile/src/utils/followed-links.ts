const listeners = new Set<() => void>();

/** Calls the listener after a link, a push message or a pressed notice has opened its screen. */
export const onFollowedLink = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const reportFollowedLink = () => {
  for (const listener of [...listeners]) listener();
};
