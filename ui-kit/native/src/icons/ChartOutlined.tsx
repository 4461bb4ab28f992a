/*
 * Draws a chart of upright columns; the poll icon's bars lie flat.
 */
import Drawing from 'lucide-react-native/icons/chart-column';
import { createIcon } from './create-icon';

export const ChartOutlined = createIcon(Drawing);
