import { createContext } from 'react';

/** The height of what is always shown below a screen, such as the tab bar. */
export const SpaceBelowContext = createContext(0);
