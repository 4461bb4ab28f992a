/*
 * Draws the fruit as a solid shape, filled with its line colour.
 */
import Drawing from 'lucide-react-native/icons/apple';
import { createIcon } from './create-icon';

export const Apple = createIcon((props) => <Drawing {...props} fill={props.color} />);
