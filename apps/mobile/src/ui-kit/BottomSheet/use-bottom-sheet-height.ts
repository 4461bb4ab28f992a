import { px2dp } from '@korvane/ui-kit';
import { useWindowDimensions } from 'react-native';

/** For sheets that fill the screen up to a gap at the top. */
export const useBottomSheetHeight = (offset = 60) => useWindowDimensions().height - px2dp(offset);
