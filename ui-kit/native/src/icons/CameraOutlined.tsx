/*
 * Draws a photo camera in lines of the icon's colour.
 */
import Drawing from 'lucide-react-native/icons/camera';
import { createIcon } from './create-icon';

export const CameraOutlined = createIcon(Drawing);
