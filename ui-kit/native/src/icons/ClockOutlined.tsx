/*
 * Draws a round clock face with two hands.
 */
import Drawing from 'lucide-react-native/icons/clock';
import { createIcon } from './create-icon';

export const ClockOutlined = createIcon(Drawing);
