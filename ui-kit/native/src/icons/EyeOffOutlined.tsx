/*
 * Draws a crossed-out eye, the counterpart of the open one.
 */
import Drawing from 'lucide-react-native/icons/eye-off';
import { createIcon } from './create-icon';

export const EyeOffOutlined = createIcon(Drawing);
