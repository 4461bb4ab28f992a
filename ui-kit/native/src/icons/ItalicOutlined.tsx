/*
 * Draws a slanted letter I, as on text formatting buttons.
 */
import Drawing from 'lucide-react-native/icons/italic';
import { createIcon } from './create-icon';

export const ItalicOutlined = createIcon(Drawing);
