/*
 * Draws the star's outline; its inside stays empty unless `fill` is given.
 */
import Drawing from 'lucide-react-native/icons/star';
import { createIcon } from './create-icon';

export const StarOutlined = createIcon(Drawing);
