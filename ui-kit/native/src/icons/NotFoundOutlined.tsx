import Drawing from 'lucide-react-native/icons/search-x';
import { createIcon } from './create-icon';

// This icon is shown alone and large, so its line width refers to a size of 80 instead of 24.
export const NotFoundOutlined = createIcon(({ strokeWidth, ...props }) => (
  <Drawing {...props} strokeWidth={strokeWidth * 0.3} />
));
