/*
 * Draws a hammer in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/hammer';
import { createIcon } from './create-icon';

export const HammerOutlined = createIcon(Drawing);
