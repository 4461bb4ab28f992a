import { useScrollDisabled } from '../store/selectors/helpers';

/** How pages and lists scroll, unless a caller wants something else. */
export const useScrollSettings = () => ({
  // Buttons answer to the first tap, also while the keyboard is open.
  keyboardShouldPersistTaps: 'handled' as const,
  scrollEnabled: !useScrollDisabled(),
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  // Rows stay mounted for three screens above and below what is seen.
  windowSize: 7,
});
