/*
 * Draws a heart in outline, empty unless `fill` is given.
 */
import Drawing from 'lucide-react-native/icons/heart';
import { createIcon } from './create-icon';

export const HeartOutlined = createIcon(Drawing);
