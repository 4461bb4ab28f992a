/*
 * Draws three stacked horizontal lines, the usual menu sign.
 */
import Drawing from 'lucide-react-native/icons/menu';
import { createIcon } from './create-icon';

export const MenuOutlined = createIcon(Drawing);
