/*
 * Draws the bookmark's outline; its inside stays empty unless `fill` is given.
 */
import Drawing from 'lucide-react-native/icons/bookmark';
import { createIcon } from './create-icon';

export const BookmarkOutlined = createIcon(Drawing);
