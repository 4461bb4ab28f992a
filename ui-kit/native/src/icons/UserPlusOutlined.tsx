/*
 * Draws a person with a plus, the counterpart of `RemoveUserOutlined`.
 */
import Drawing from 'lucide-react-native/icons/user-plus';
import { createIcon } from './create-icon';

export const UserPlusOutlined = createIcon(Drawing);
