/*
 * Draws a letter i inside a circle, in outline.
 */
import Drawing from 'lucide-react-native/icons/info';
import { createIcon } from './create-icon';

export const InfoOutlined = createIcon(Drawing);
