import { useDynamicEffect } from '@korvane/utils';
import { createContext, useContext } from 'react';

/** How often the tab around the component was pressed while it was already open. */
export const OpenTabPresses = createContext(0);

/**
 * Calls `renew` when the open tab is pressed again, so that its content can be refreshed without a
 * pull.
 */
export const useOpenTabPress = (renew: () => void) =>
  useDynamicEffect(renew, [useContext(OpenTabPresses)]);
