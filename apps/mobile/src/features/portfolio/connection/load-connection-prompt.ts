/** Apart from its callers, so that tests can put the module there at once. */
export const loadConnectionPrompt = () => import('./ConnectionPrompt');
