/*
 * Draws a left arrow with a shaft, unlike the bare chevron.
 */
import Drawing from 'lucide-react-native/icons/arrow-left';
import { createIcon } from './create-icon';

export const ArrowLeftOutlined = createIcon(Drawing);
