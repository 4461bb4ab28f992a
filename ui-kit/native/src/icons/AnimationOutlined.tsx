/*
 * Draws a curved line within chart axes, not a moving picture.
 */
import Drawing from 'lucide-react-native/icons/chart-spline';
import { createIcon } from './create-icon';

export const AnimationOutlined = createIcon(Drawing);
