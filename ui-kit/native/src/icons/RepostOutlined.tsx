/*
 * Draws two bent arrows that form a loop.
 */
import Drawing from 'lucide-react-native/icons/repeat-2';
import { createIcon } from './create-icon';

export const RepostOutlined = createIcon(Drawing);
