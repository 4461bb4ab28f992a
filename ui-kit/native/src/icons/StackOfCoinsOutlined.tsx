/*
 * Draws the stacked cylinder of a database, which resembles piled coins.
 */
import Drawing from 'lucide-react-native/icons/database';
import { createIcon } from './create-icon';

export const StackOfCoinsOutlined = createIcon(Drawing);
