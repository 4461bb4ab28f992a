/*
 * Draws a lidded bin, the usual sign for deleting.
 */
import Drawing from 'lucide-react-native/icons/trash-2';
import { createIcon } from './create-icon';

export const TrashOutlined = createIcon(Drawing);
