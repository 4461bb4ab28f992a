import { flushSync } from 'react-dom';

/**
 * Renders a change before the next key event. Otherwise a fast typist's next letter is added to the
 * old text, which undoes the change.
 */
export const showAtOnce = (change: () => void) => flushSync(change);
