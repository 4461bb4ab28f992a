/*
 * Draws a lightning bolt in outline, empty unless `fill` is given.
 */
import Drawing from 'lucide-react-native/icons/zap';
import { createIcon } from './create-icon';

export const ZapOutlined = createIcon(Drawing);
