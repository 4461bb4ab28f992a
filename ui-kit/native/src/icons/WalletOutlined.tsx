/*
 * Draws a wallet in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/wallet';
import { createIcon } from './create-icon';

export const WalletOutlined = createIcon(Drawing);
