/*
 * Draws a plain bell, the counterpart of the crossed-out one.
 */
import Drawing from 'lucide-react-native/icons/bell';
import { createIcon } from './create-icon';

export const BellOutlined = createIcon(Drawing);
