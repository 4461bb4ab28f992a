export type BackHandler = () => boolean;

const handlers = new Set<BackHandler>();
let notify = () => {};

/**
 * Registers a handler of the back button. It is called before the screen is left, and returns true
 * if it has handled the press. Remove it as soon as it has nothing to close.
 */
export const addBackHandler = (handler: BackHandler) => {
  handlers.add(handler);
  notify();
  return () => {
    handlers.delete(handler);
    notify();
  };
};

/** Calls the handlers, the latest first, until one returns true. Returns whether one did. */
export const answerBack = () => [...handlers].reverse().some((handler) => handler());

export const countBackHandlers = () => handlers.size;
export const watchBackHandlers = (listener: () => void) => {
  notify = listener;
};
