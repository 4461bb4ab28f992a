/*
 * Draws a notebook with a pen to stand for a post.
 */
import Drawing from 'lucide-react-native/icons/notebook-pen';
import { createIcon } from './create-icon';

export const PostOutlined = createIcon(Drawing);
