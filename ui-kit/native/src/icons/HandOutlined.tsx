/*
 * Draws a raised open hand in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/hand';
import { createIcon } from './create-icon';

export const HandOutlined = createIcon(Drawing);
