import { isPaidDividend, DividendType as PaymentState } from '@korvane/dividends';
import { DividendType } from '@korvane/gql';

/** Returns how certain a future payment is; undefined for a past one. */
export const getBadgeType = (payDate: string, dividendType: string) => {
  if (dividendType === DividendType.FORECASTED) return PaymentState.ESTIMATED;
  const isAnnounced =
    dividendType === DividendType.REGULAR && !isPaidDividend({ pay_date: payDate });
  return isAnnounced ? PaymentState.ANNOUNCED : undefined;
};
