import { flushSync } from 'react-dom';

/**
 * Shows a change before the next key is heard. Somebody who types fast writes to what the field has
 * shown so far, and would undo the change.
 */
export const showAtOnce = (change: () => void) => flushSync(change);
