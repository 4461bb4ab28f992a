/*
 * Draws a crossed-out pin, the counterpart of `PinOutlined`.
 */
import Drawing from 'lucide-react-native/icons/pin-off';
import { createIcon } from './create-icon';

export const UnpinOutlined = createIcon(Drawing);
