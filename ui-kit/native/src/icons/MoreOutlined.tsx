/*
 * Draws three dots in a row, the usual sign for more.
 */
import Drawing from 'lucide-react-native/icons/ellipsis';
import { createIcon } from './create-icon';

export const MoreOutlined = createIcon(Drawing);
