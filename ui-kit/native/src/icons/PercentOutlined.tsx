/*
 * Draws a bare percent sign without a frame.
 */
import Drawing from 'lucide-react-native/icons/percent';
import { createIcon } from './create-icon';

export const PercentOutlined = createIcon(Drawing);
