/*
 * Draws the two bars of a pause sign inside a circle.
 */
import Drawing from 'lucide-react-native/icons/circle-pause';
import { createIcon } from './create-icon';

export const PauseCircled = createIcon(Drawing);
