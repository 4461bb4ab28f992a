/*
 * Draws a briefcase to stand for a holding.
 */
import Drawing from 'lucide-react-native/icons/briefcase';
import { createIcon } from './create-icon';

export const HoldingOutlined = createIcon(Drawing);
