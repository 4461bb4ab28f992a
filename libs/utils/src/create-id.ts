/** A name that nothing else has. */
export const createId = (): string =>
  `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
