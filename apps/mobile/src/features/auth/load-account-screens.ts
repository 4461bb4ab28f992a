/** These screens bring the form library along, which the first screen does without. */
export const loadAccountScreens = () => import('./account-screens');
