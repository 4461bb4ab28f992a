/*
 * Fills the star with its line colour, whatever `fill` was given.
 */
import Drawing from 'lucide-react-native/icons/star';
import { createIcon } from './create-icon';

export const StarFilled = createIcon((props) => <Drawing {...props} fill={props.color} />);
