/*
 * Draws an angle that points right, without an arrow's shaft.
 */
import Drawing from 'lucide-react-native/icons/chevron-right';
import { createIcon } from './create-icon';

export const ChevronRightOutlined = createIcon(Drawing);
