import { useDynamicEffect } from '@korvane/utils';
import { createContext, useContext } from 'react';

/** How often the tab around it was pressed while it was open. */
export const OpenTabPresses = createContext(0);

/** Whoever presses the tab that is open wants its page anew, also without a finger to pull at it. */
export const useOpenTabPress = (renew: () => void) =>
  useDynamicEffect(renew, [useContext(OpenTabPresses)]);
