/*
 * Draws a shopping bag; `ConsumerOutlined` has a basket instead.
 */
import Drawing from 'lucide-react-native/icons/shopping-bag';
import { createIcon } from './create-icon';

export const ShoppingBagOutlined = createIcon(Drawing);
