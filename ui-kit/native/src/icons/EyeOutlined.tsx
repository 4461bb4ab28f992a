/*
 * Draws an open eye, the counterpart of the crossed-out one.
 */
import Drawing from 'lucide-react-native/icons/eye';
import { createIcon } from './create-icon';

export const EyeOutlined = createIcon(Drawing);
