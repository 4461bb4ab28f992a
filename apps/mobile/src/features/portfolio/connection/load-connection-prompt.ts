/** A module of its own, so that tests can mock it and load the component synchronously. */
export const loadConnectionPrompt = () => import('./ConnectionPrompt');
