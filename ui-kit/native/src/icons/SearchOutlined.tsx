/*
 * Draws a magnifying glass in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/search';
import { createIcon } from './create-icon';

export const SearchOutlined = createIcon(Drawing);
