/*
 * Draws a plus inside a circle; `PlusOutlined` has no circle.
 */
import Drawing from 'lucide-react-native/icons/circle-plus';
import { createIcon } from './create-icon';

export const PlusCircled = createIcon(Drawing);
