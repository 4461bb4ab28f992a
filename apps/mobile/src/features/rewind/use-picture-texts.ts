/*
 * Builds the alternative texts of the review pictures. The hook takes the return and the paid
 * dividends from the dashboard data of the aggregated portfolio, and the returned function adds
 * the matching figure to the translated name of a picture. A picture without a figure gets its
 * name alone.
 */
import { getPaidTotals, useDashboardDividends } from '@korvane/dividends';
import { AGGREGATED, useDashboardPerformancePreview } from '@korvane/portfolio';
import { useUserCurrencySelector } from '@korvane/settings';
import { SharedDashboardRewindCardKind } from '@korvane/sharing';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { formatNumber, formatRelativeValue } from '@korvane/utils';
import type { ReviewPeriod } from './review-period';

const { DIVIDENDS_CHART, PERFORMANCE } = SharedDashboardRewindCardKind;

/**
 * Returns a function that describes a picture for those who can't see it. The API only has the
 * figures of the pictures about returns and dividends.
 */
export const usePictureTexts = ({ startDate, endDate }: ReviewPeriod) => {
  const { t, i18n } = useTranslation();
  const locale = i18n.language;
  const currency = useUserCurrencySelector();
  const portfolio = { uuid: AGGREGATED, currency };
  const { byYear } = useDashboardPerformancePreview(portfolio).performance;
  const { dividends } = useDashboardDividends(portfolio);

  // An end date of 2023-12-31 selects the entry of 2023.
  const year = byYear?.[Number(endDate.slice(0, 4))];
  // The dates are compared as text, which works because the year comes first, then month and day.
  // Both ends of the period are included.
  const received = getPaidTotals(
    dividends.filter(({ pay_date }) => pay_date >= startDate && pay_date <= endDate),
  );
  // A return of 0.123 is shown as 12.3 percent with a plus sign. A dividend total of 0 gives no
  // figure.
  const figures: Record<string, string | undefined> = {
    [PERFORMANCE]:
      year &&
      formatRelativeValue({ value: year.insights.ttwror * 100, locale, signDisplay: 'exceptZero' }),
    [DIVIDENDS_CHART]: received.total
      ? formatNumber(received.total, { currency, locale })
      : undefined,
  };
  return (kind: string) => {
    // The kind best-asset becomes the key rewind:card_best_asset.
    const name = t(toUncheckedKey(`rewind:card_${kind.replace('-', '_')}`));
    return figures[kind] ? `${name}, ${figures[kind]}` : name;
  };
};
