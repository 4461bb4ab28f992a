/*
 * Draws an arrow that points down onto a horizontal line.
 */
import Drawing from 'lucide-react-native/icons/arrow-down-to-line';
import { createIcon } from './create-icon';

export const ArrowDownUnderlineOutlined = createIcon(Drawing);
