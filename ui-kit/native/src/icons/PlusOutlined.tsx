/*
 * Draws a bare plus; `PlusCircled` puts it inside a circle.
 */
import Drawing from 'lucide-react-native/icons/plus';
import { createIcon } from './create-icon';

export const PlusOutlined = createIcon(Drawing);
