/*
 * Draws a question mark inside a circle, in outline.
 */
import Drawing from 'lucide-react-native/icons/circle-question-mark';
import { createIcon } from './create-icon';

export const HelpCircleOutlined = createIcon(Drawing);
