/*
 * Draws a star inside a circle, both in outline.
 */
import Drawing from 'lucide-react-native/icons/circle-star';
import { createIcon } from './create-icon';

export const StarInCircleOutlined = createIcon(Drawing);
