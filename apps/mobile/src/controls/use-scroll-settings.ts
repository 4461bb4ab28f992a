import { useContext } from 'react';
import { ScrollDisabledContext } from './application-context';

/** The default scroll props of pages and lists. */
export const useScrollSettings = () => ({
  // Buttons react to the first tap, also while the keyboard is open.
  keyboardShouldPersistTaps: 'handled' as const,
  scrollEnabled: !useContext(ScrollDisabledContext),
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  // Rows stay mounted for three screens above and below the visible ones.
  windowSize: 7,
});
