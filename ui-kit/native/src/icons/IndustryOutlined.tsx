/*
 * Draws a factory building to stand for an industry.
 */
import Drawing from 'lucide-react-native/icons/factory';
import { createIcon } from './create-icon';

export const IndustryOutlined = createIcon(Drawing);
