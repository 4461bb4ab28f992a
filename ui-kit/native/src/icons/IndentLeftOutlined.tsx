/*
 * Draws text lines with an arrow that takes indentation back.
 */
import Drawing from 'lucide-react-native/icons/indent-decrease';
import { createIcon } from './create-icon';

export const IndentLeftOutlined = createIcon(Drawing);
