import { vibrate } from '@korvane/platform';
import { createContext } from 'react';

/* What controls need to know of the application, which provides both values at its root. */

/** Whether pages and lists must not scroll, such as while a finger moves along a chart. */
export const ScrollDisabledContext = createContext(false);

/** Gives haptic feedback, if the user wants it. */
export const HapticContext = createContext(() => vibrate('selection'));
