/*
 * Draws an upright cross like a plus; `XOutlined` has the slanting one.
 */
import Drawing from 'lucide-react-native/icons/cross';
import { createIcon } from './create-icon';

export const CrossOutlined = createIcon(Drawing);
