import { useListRow } from '@korvane/ui-kit';
import { useContext } from 'react';
import { ScrollDisabledContext } from './application-context';

/** The default scroll props of pages and lists. */
export const useScrollSettings = () => {
  const scrollEnabled = !useContext(ScrollDisabledContext);
  const CellRendererComponent = useListRow();
  return {
    CellRendererComponent,
    // Buttons react to the first tap, also while the keyboard is open.
    keyboardShouldPersistTaps: 'handled' as const,
    scrollEnabled,
    showsHorizontalScrollIndicator: false,
    showsVerticalScrollIndicator: false,
    // Rows stay mounted for three screens above and below the visible ones.
    windowSize: 7,
  };
};
