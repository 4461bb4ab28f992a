/*
 * Draws a hand with its thumb up, in outline.
 */
import Drawing from 'lucide-react-native/icons/thumbs-up';
import { createIcon } from './create-icon';

export const ThumbsUpOutlined = createIcon(Drawing);
