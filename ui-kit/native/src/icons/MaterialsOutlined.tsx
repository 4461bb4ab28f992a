/*
 * Draws a pickaxe to stand for raw materials.
 */
import Drawing from 'lucide-react-native/icons/pickaxe';
import { createIcon } from './create-icon';

export const MaterialsOutlined = createIcon(Drawing);
