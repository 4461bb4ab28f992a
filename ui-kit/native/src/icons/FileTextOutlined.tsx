/*
 * Draws a sheet of paper with lines of text on it.
 */
import Drawing from 'lucide-react-native/icons/file-text';
import { createIcon } from './create-icon';

export const FileTextOutlined = createIcon(Drawing);
