/*
 * Draws an angle that points up, without an arrow's shaft.
 */
import Drawing from 'lucide-react-native/icons/chevron-up';
import { createIcon } from './create-icon';

export const ChevronUpOutlined = createIcon(Drawing);
