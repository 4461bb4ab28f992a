/*
 * Draws two arrows, one above the other, pointing left and right.
 */
import Drawing from 'lucide-react-native/icons/arrow-left-right';
import { createIcon } from './create-icon';

export const ArrowsDifferentDirectionsOutlined = createIcon(Drawing);
