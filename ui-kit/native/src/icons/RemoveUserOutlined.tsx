/*
 * Draws a person with a minus, the counterpart of `UserPlusOutlined`.
 */
import Drawing from 'lucide-react-native/icons/user-minus';
import { createIcon } from './create-icon';

export const RemoveUserOutlined = createIcon(Drawing);
