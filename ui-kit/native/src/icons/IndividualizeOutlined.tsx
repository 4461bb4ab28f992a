/*
 * Draws horizontal sliders, the usual sign for adjusting something.
 */
import Drawing from 'lucide-react-native/icons/sliders-horizontal';
import { createIcon } from './create-icon';

export const IndividualizeOutlined = createIcon(Drawing);
