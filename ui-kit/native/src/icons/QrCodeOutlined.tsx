/*
 * Draws a QR code between the corner marks of a scanner.
 */
import Drawing from 'lucide-react-native/icons/scan-qr-code';
import { createIcon } from './create-icon';

export const QrCodeOutlined = createIcon(Drawing);
