import { px2dp } from '@korvane/ui-kit';
import { useWindowDimensions } from 'react-native';

/** The height of a sheet that fills the screen except for a gap at the top. */
export const useBottomSheetHeight = (offset = 60) => useWindowDimensions().height - px2dp(offset);
