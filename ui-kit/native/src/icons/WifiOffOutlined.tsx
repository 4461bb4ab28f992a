/*
 * Draws crossed-out radio waves, the counterpart of `WifiOutlined`.
 */
import Drawing from 'lucide-react-native/icons/wifi-off';
import { createIcon } from './create-icon';

export const WifiOffOutlined = createIcon(Drawing);
