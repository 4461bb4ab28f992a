/*
 * Draws a globe with lines of longitude and latitude.
 */
import Drawing from 'lucide-react-native/icons/globe';
import { createIcon } from './create-icon';

export const GlobeOutlined = createIcon(Drawing);
