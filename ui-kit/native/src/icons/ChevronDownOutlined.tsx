/*
 * Draws an angle that points down, without an arrow's shaft.
 */
import Drawing from 'lucide-react-native/icons/chevron-down';
import { createIcon } from './create-icon';

export const ChevronDownOutlined = createIcon(Drawing);
