/*
 * Draws a single horizontal line, the counterpart of the plain plus.
 */
import Drawing from 'lucide-react-native/icons/minus';
import { createIcon } from './create-icon';

export const MinusOutlined = createIcon(Drawing);
