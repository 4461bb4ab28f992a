/*
 * Draws a calendar page in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/calendar';
import { createIcon } from './create-icon';

export const CalendarOutlined = createIcon(Drawing);
