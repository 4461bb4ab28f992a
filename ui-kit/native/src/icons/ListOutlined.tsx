/*
 * Draws lines of a list with a dot before each.
 */
import Drawing from 'lucide-react-native/icons/list';
import { createIcon } from './create-icon';

export const ListOutlined = createIcon(Drawing);
