/*
 * Draws a framed picture of a landscape, in outline.
 */
import Drawing from 'lucide-react-native/icons/image';
import { createIcon } from './create-icon';

export const ImageOutlined = createIcon(Drawing);
