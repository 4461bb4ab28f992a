/** The first screen doesn't need these, so they are loaded later. */
export const loadAccountScreens = () => import('./account-screens');
