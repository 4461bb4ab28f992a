/*
 * Draws an arrow that rises out of an open box.
 */
import Drawing from 'lucide-react-native/icons/share';
import { createIcon } from './create-icon';

export const ShareOutlined = createIcon(Drawing);
