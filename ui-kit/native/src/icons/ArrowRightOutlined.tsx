/*
 * Draws a right arrow with a shaft, unlike the bare chevron.
 */
import Drawing from 'lucide-react-native/icons/arrow-right';
import { createIcon } from './create-icon';

export const ArrowRightOutlined = createIcon(Drawing);
