/*
 * Draws an arrow that rises from a tray.
 */
import Drawing from 'lucide-react-native/icons/upload';
import { createIcon } from './create-icon';

export const UploadOutlined = createIcon(Drawing);
