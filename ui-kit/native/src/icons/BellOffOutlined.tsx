/*
 * Draws a bell crossed out by a slanting line.
 */
import Drawing from 'lucide-react-native/icons/bell-off';
import { createIcon } from './create-icon';

export const BellOffOutlined = createIcon(Drawing);
