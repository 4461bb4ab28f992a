/*
 * Draws the grid of a table with rows and columns.
 */
import Drawing from 'lucide-react-native/icons/table-2';
import { createIcon } from './create-icon';

export const TableOutlined = createIcon(Drawing);
