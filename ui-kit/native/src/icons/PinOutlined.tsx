/*
 * Draws a pin; `UnpinOutlined` shows the same one crossed out.
 */
import Drawing from 'lucide-react-native/icons/pin';
import { createIcon } from './create-icon';

export const PinOutlined = createIcon(Drawing);
