/*
 * Draws a circle with a slanting bar that ends at its edge.
 */
import Drawing from 'lucide-react-native/icons/ban';
import { createIcon } from './create-icon';

export const BlockedOutlined = createIcon(Drawing);
