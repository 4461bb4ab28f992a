/*
 * Draws an exclamation mark inside a circle, in outline.
 */
import Drawing from 'lucide-react-native/icons/circle-alert';
import { createIcon } from './create-icon';

export const ExclamationMarkCircled = createIcon(Drawing);
