/*
 * Draws a light bulb to stand for an opinion.
 */
import Drawing from 'lucide-react-native/icons/lightbulb';
import { createIcon } from './create-icon';

export const OpinionOutlined = createIcon(Drawing);
