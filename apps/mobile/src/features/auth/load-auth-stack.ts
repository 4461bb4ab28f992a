/**
 * Loaded separately, because guests need these screens at once, but signed-in members rarely do.
 */
export const loadAuthStack = async () => (await import('./AuthStack')).AuthStack;
