/*
 * Draws a circle whose slanting line reaches out beyond its edge.
 */
import Drawing from 'lucide-react-native/icons/circle-slash-2';
import { createIcon } from './create-icon';

export const CircleSlashedOutlined = createIcon(Drawing);
