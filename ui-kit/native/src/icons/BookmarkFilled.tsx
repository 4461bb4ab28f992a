/*
 * Fills the bookmark with its line colour, whatever `fill` was given.
 */
import Drawing from 'lucide-react-native/icons/bookmark';
import { createIcon } from './create-icon';

export const BookmarkFilled = createIcon((props) => <Drawing {...props} fill={props.color} />);
