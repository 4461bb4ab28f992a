/*
 * Draws a pie chart with one slice set apart.
 */
import Drawing from 'lucide-react-native/icons/chart-pie';
import { createIcon } from './create-icon';

export const PieChartOutlined = createIcon(Drawing);
