import { IS_WEB } from '@korvane/platform';
import { px2dp, useRowHeight } from '@korvane/ui-kit';
import { clamp } from 'es-toolkit/math';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Shared with the skeletons, so that the layout doesn't change when the page is loaded. */
export const ACTIONS_HEIGHT = 48;
export const usePriceHeight = () => useRowHeight(px2dp(40));

const CHART_HEIGHT = px2dp(250);
/** What a phone's screen shows above the chart, and from there to the lower edge of the screen. */
const AROUND_CHART = px2dp(394);

/**
 * The chart is lower on low phones, where the button for a new post would cover the periods below
 * the chart.
 */
export const useChartHeight = () => {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  if (IS_WEB) return CHART_HEIGHT;
  return clamp(height - top - bottom - AROUND_CHART, CHART_HEIGHT / 2, CHART_HEIGHT);
};
