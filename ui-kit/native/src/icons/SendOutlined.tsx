/*
 * Draws a paper plane, the usual sign for sending.
 */
import Drawing from 'lucide-react-native/icons/send';
import { createIcon } from './create-icon';

export const SendOutlined = createIcon(Drawing);
