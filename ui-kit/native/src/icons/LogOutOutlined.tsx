/*
 * Draws an arrow that leaves through an open door frame.
 */
import Drawing from 'lucide-react-native/icons/log-out';
import { createIcon } from './create-icon';

export const LogOutOutlined = createIcon(Drawing);
