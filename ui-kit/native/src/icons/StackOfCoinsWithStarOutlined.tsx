/*
 * Draws the same stacked cylinder with a lightning bolt beside it.
 */
import Drawing from 'lucide-react-native/icons/database-zap';
import { createIcon } from './create-icon';

export const StackOfCoinsWithStarOutlined = createIcon(Drawing);
