/*
 * Draws a warning triangle with an exclamation mark, in outline.
 */
import Drawing from 'lucide-react-native/icons/triangle-alert';
import { createIcon } from './create-icon';

export const AlertTriangleOutlined = createIcon(Drawing);
