/*
 * Draws an arrow that rises from a line beneath it.
 */
import Drawing from 'lucide-react-native/icons/arrow-up-from-line';
import { createIcon } from './create-icon';

export const ArrowUpUnderlineOutlined = createIcon(Drawing);
