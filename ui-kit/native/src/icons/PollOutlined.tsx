/*
 * Draws a chart of horizontal bars, like the results of a poll.
 */
import Drawing from 'lucide-react-native/icons/chart-bar';
import { createIcon } from './create-icon';

export const PollOutlined = createIcon(Drawing);
