/*
 * Draws two overlapping sheets, the usual sign for copying.
 */
import Drawing from 'lucide-react-native/icons/copy';
import { createIcon } from './create-icon';

export const CopyOutlined = createIcon(Drawing);
