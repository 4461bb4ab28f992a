import { useCurrentTaxRate, useUserCurrencySelector } from '@korvane/settings';
import { useDividendsQuery } from './use-dividends-query';
import { usePositionDividends } from './use-position-dividends';
import { usePositionPerformance } from './use-position-performance';
import { usePositionQuery } from './use-position-query';

interface Options {
  symbol: string;
  currency: string;
  locale: string;
}

/** Returns the user's position in an instrument in all portfolios, at the current price. */
export const usePortfolioPosition = ({ symbol, currency: wanted, locale }: Options) => {
  const userCurrency = useUserCurrencySelector();
  const currency = wanted || userCurrency;
  const taxRate = useCurrentTaxRate();
  const { hasDividends, initialLoading, position, positionExists, refetch, spendings } =
    usePositionQuery({ symbol, currency });
  const { dividends, initialLoading: areDividendsLoading } = useDividendsQuery({
    isin: symbol,
    currency,
    skip: !hasDividends,
  });
  const performance = usePositionPerformance({ position, spendings, locale, currency });
  const dividendFigures = usePositionDividends({
    dividends,
    positionCost: position?.buyIn,
    locale,
    currency,
    taxRate,
  });
  return {
    refetchPosition: refetch,
    initialLoading: initialLoading || areDividendsLoading,
    hasData: positionExists,
    performance: { ...performance, initialLoading, hasData: positionExists },
    dividends: {
      ...dividendFigures,
      initialLoading: areDividendsLoading,
      hasData: Boolean(dividends?.length),
    },
  };
};

export type PortfolioPosition = ReturnType<typeof usePortfolioPosition>;
