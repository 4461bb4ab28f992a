/**
 * In a separate file, because guests need it at once, but members who follow a link usually never.
 */
export const loadAuthStack = async () => (await import('./AuthStack')).AuthStack;
