/*
 * Draws a phone with waves at its sides, as if shaking.
 */
import Drawing from 'lucide-react-native/icons/vibrate';
import { createIcon } from './create-icon';

export const VibrateOutlined = createIcon(Drawing);
