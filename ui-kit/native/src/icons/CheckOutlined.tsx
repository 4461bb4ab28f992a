/*
 * Draws a bare check mark without a circle or box.
 */
import Drawing from 'lucide-react-native/icons/check';
import { createIcon } from './create-icon';

export const CheckOutlined = createIcon(Drawing);
