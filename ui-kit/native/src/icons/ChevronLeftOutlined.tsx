/*
 * Draws an angle that points left, without an arrow's shaft.
 */
import Drawing from 'lucide-react-native/icons/chevron-left';
import { createIcon } from './create-icon';

export const ChevronLeftOutlined = createIcon(Drawing);
