/*
 * Draws one person's head and shoulders, without a sign beside them.
 */
import Drawing from 'lucide-react-native/icons/user';
import { createIcon } from './create-icon';

export const UserOutlined = createIcon(Drawing);
