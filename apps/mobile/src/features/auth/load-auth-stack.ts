/** Apart from its callers: guests need it at once, and whoever follows a link perhaps never. */
export const loadAuthStack = async () => (await import('./AuthStack')).AuthStack;
