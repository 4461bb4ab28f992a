import { useFeatureFlagConstantVariant } from '@korvane/utils';
import type { ROUTE } from '../../navigation/route';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.REWIND.SHARE]: ReviewPeriod;
  }
}

/** The first and last day of the reviewed year. */
export type ReviewPeriod = { startDate: string; endDate: string };

/** Returns undefined while no review is available. */
export const useReviewPeriod = () =>
  useFeatureFlagConstantVariant<ReviewPeriod>('rewind_yearly_range');
