/** The first screen does without these, so they are loaded later. */
export const loadAccountScreens = () => import('./account-screens');
