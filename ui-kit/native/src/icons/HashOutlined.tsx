/*
 * Draws a hash sign, as used before tags and numbers.
 */
import Drawing from 'lucide-react-native/icons/hash';
import { createIcon } from './create-icon';

export const HashOutlined = createIcon(Drawing);
