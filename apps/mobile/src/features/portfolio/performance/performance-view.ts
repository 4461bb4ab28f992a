import { ChartOutlined } from '@korvane/ui-kit/icons/ChartOutlined';
import { FireOutlined } from '@korvane/ui-kit/icons/FireOutlined';
import { TEST_IDS } from '../../../test-ids';

/** The values are also the translation keys of the names. */
export const PerformanceView = {
  BAR: 'performance_bar_view',
  HEATMAP: 'performance_heatmap_view',
  LINE: 'performance_line_view',
} as const;
export type PerformanceView = (typeof PerformanceView)[keyof typeof PerformanceView];

/** The views that can be chosen. The line chart isn't offered yet. */
export const PERFORMANCE_VIEW_OPTIONS = [
  {
    value: PerformanceView.BAR,
    Icon: ChartOutlined,
    testID: TEST_IDS.PORTFOLIO_PERFORMANCE.BAR_CHART_VIEW_OPTION,
  },
  {
    value: PerformanceView.HEATMAP,
    Icon: FireOutlined,
    testID: TEST_IDS.PORTFOLIO_PERFORMANCE.HEATMAP_CHART_VIEW_OPTION,
  },
];
