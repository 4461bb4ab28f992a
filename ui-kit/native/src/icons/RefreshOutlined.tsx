/*
 * Draws two arrows that chase each other clockwise in a circle.
 */
import Drawing from 'lucide-react-native/icons/refresh-cw';
import { createIcon } from './create-icon';

export const RefreshOutlined = createIcon(Drawing);
