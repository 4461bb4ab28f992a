/*
 * Draws a large and a small letter A, for text formatting.
 */
import Drawing from 'lucide-react-native/icons/a-large-small';
import { createIcon } from './create-icon';

export const FormattingOutlined = createIcon(Drawing);
