/*
 * Draws a bold letter B, as on text formatting buttons.
 */
import Drawing from 'lucide-react-native/icons/bold';
import { createIcon } from './create-icon';

export const BoldOutlined = createIcon(Drawing);
