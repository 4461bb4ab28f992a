/*
 * Draws a pen over a square sheet, the usual edit sign.
 */
import Drawing from 'lucide-react-native/icons/square-pen';
import { createIcon } from './create-icon';

export const EditOutlined = createIcon(Drawing);
