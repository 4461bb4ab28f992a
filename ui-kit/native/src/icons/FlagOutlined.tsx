/*
 * Draws the flag's outline; its inside stays empty unless `fill` is given.
 */
import Drawing from 'lucide-react-native/icons/flag';
import { createIcon } from './create-icon';

export const FlagOutlined = createIcon(Drawing);
