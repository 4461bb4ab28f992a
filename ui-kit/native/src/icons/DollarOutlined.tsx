/*
 * Draws a bare dollar sign without a coin around it.
 */
import Drawing from 'lucide-react-native/icons/dollar-sign';
import { createIcon } from './create-icon';

export const DollarOutlined = createIcon(Drawing);
