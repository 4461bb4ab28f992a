/*
 * Draws radio waves above a dot, the usual wireless sign.
 */
import Drawing from 'lucide-react-native/icons/wifi';
import { createIcon } from './create-icon';

export const WifiOutlined = createIcon(Drawing);
