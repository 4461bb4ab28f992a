/*
 * Draws a processor chip with pins on its sides.
 */
import Drawing from 'lucide-react-native/icons/cpu';
import { createIcon } from './create-icon';

export const CpuOutlined = createIcon(Drawing);
