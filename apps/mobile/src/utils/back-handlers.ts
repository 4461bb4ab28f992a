export type BackHandler = () => boolean;

const handlers = new Set<BackHandler>();
let announce = () => {};

/**
 * Lets what is open above the screens answer before the way back leaves the screen. It answers true
 * when that was meant for it. Only what is open may be registered.
 */
export const addBackHandler = (handler: BackHandler) => {
  handlers.add(handler);
  announce();
  return () => {
    handlers.delete(handler);
    announce();
  };
};

/** Asks the latest first; true when one of them has done what "back" means to it. */
export const answerBack = () => [...handlers].reverse().some((handler) => handler());

export const countBackHandlers = () => handlers.size;
export const watchBackHandlers = (listener: () => void) => {
  announce = listener;
};
