/*
 * Draws a shopping basket to stand for consumer matters.
 */
import Drawing from 'lucide-react-native/icons/shopping-basket';
import { createIcon } from './create-icon';

export const ConsumerOutlined = createIcon(Drawing);
