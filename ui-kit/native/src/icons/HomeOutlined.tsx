/*
 * Draws a house, the usual sign for a start page.
 */
import Drawing from 'lucide-react-native/icons/house';
import { createIcon } from './create-icon';

export const HomeOutlined = createIcon(Drawing);
