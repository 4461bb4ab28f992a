/*
 * Draws a slash between two angle brackets, as in markup.
 */
import Drawing from 'lucide-react-native/icons/code-xml';
import { createIcon } from './create-icon';

export const CodeOutlined = createIcon(Drawing);
