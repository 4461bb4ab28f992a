/*
 * Draws two crossing slanted lines, the usual sign for closing.
 */
import Drawing from 'lucide-react-native/icons/x';
import { createIcon } from './create-icon';

export const XOutlined = createIcon(Drawing);
