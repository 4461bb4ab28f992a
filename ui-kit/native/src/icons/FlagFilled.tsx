/*
 * Fills the flag with its line colour, whatever `fill` was given.
 */
import Drawing from 'lucide-react-native/icons/flag';
import { createIcon } from './create-icon';

export const FlagFilled = createIcon((props) => <Drawing {...props} fill={props.color} />);
