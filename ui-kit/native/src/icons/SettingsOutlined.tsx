/*
 * Draws a gear wheel, the usual sign for settings.
 */
import Drawing from 'lucide-react-native/icons/settings';
import { createIcon } from './create-icon';

export const SettingsOutlined = createIcon(Drawing);
