/*
 * Draws a building with columns, which Lucide lists as a landmark.
 */
import Drawing from 'lucide-react-native/icons/landmark';
import { createIcon } from './create-icon';

export const BankOutlined = createIcon(Drawing);
