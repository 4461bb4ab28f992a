/*
 * Draws a flame in outline, with its inside left empty by default.
 */
import Drawing from 'lucide-react-native/icons/flame';
import { createIcon } from './create-icon';

export const FireOutlined = createIcon(Drawing);
