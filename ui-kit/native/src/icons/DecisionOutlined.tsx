/*
 * Draws a signpost to stand for a decision.
 */
import Drawing from 'lucide-react-native/icons/signpost';
import { createIcon } from './create-icon';

export const DecisionOutlined = createIcon(Drawing);
