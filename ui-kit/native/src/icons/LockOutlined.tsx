/*
 * Draws a closed padlock in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/lock';
import { createIcon } from './create-icon';

export const LockOutlined = createIcon(Drawing);
