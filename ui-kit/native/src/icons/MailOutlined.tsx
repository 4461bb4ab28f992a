/*
 * Draws a closed envelope in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/mail';
import { createIcon } from './create-icon';

export const MailOutlined = createIcon(Drawing);
