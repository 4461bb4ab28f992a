/*
 * Draws a square speech bubble without any text inside.
 */
import Drawing from 'lucide-react-native/icons/message-square';
import { createIcon } from './create-icon';

export const MessageOutlined = createIcon(Drawing);
