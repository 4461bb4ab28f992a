import { useFeatureFlagConstantVariant } from '@korvane/utils';
import type { ROUTE } from '../../navigation/route';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.REWIND.SHARE]: ReviewPeriod;
  }
}

/** The first and the last day of the year that is looked back on. */
export type ReviewPeriod = { startDate: string; endDate: string };

/** Nothing while there is no review. */
export const useReviewPeriod = () =>
  useFeatureFlagConstantVariant<ReviewPeriod>('rewind_yearly_range');
