/*
 * Draws text lines with an arrow that indents them further.
 */
import Drawing from 'lucide-react-native/icons/indent-increase';
import { createIcon } from './create-icon';

export const IndentRightOutlined = createIcon(Drawing);
