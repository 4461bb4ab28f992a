/*
 * Draws more than one person, to stand for a group.
 */
import Drawing from 'lucide-react-native/icons/users';
import { createIcon } from './create-icon';

export const UsersOutlined = createIcon(Drawing);
