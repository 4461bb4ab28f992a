import Drawing from 'lucide-react-native/icons/search-x';
import { createIcon } from './create-icon';

// This icon stands alone and large, so the width of its lines is given for 80 units in place of 24.
export const NotFoundOutlined = createIcon(({ strokeWidth, ...props }) => (
  <Drawing {...props} strokeWidth={strokeWidth * 0.3} />
));
