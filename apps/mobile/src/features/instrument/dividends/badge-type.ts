import { isPaidDividend, DividendType as PaymentState } from '@korvane/dividends';
import { DividendType } from '@korvane/gql';

/** How sure a payment is that hasn't come yet; nothing for one that has. */
export const getBadgeType = (payDate: string, dividendType: string) => {
  if (dividendType === DividendType.FORECASTED) return PaymentState.ESTIMATED;
  const isAnnounced =
    dividendType === DividendType.REGULAR && !isPaidDividend({ pay_date: payDate });
  return isAnnounced ? PaymentState.ANNOUNCED : undefined;
};
