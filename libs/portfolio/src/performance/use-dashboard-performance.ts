import { useTranslation } from '@korvane/translations';
import { sumBy } from 'es-toolkit/math';
import { getPortfolioAllTimeReturns, getTotalReturn, toReturn } from '../calculation/returns';
import { DashboardFields } from '../record/dashboard-record';
import { useDashboard } from '../store/selectors';
import { getBreakdownSections } from './breakdown-sections';
import { toRealizedReturn } from './realized-return';

/** The return of a portfolio since its start, calculated from its record without a query. */
export const useDashboardPerformance = (uuid: string) => {
  const { t } = useTranslation();
  const currency = useDashboard(uuid, 'currency');
  const held = useDashboard(uuid, DashboardFields.POSITIONS);
  const sold = useDashboard(uuid, DashboardFields.SOLD);
  const invested = useDashboard(uuid, DashboardFields.MAX_UNREALIZED_PURCHASE_PRICE);
  const dividends = useDashboard(uuid, DashboardFields.DIVIDENDS_RECEIVED);
  const interests = useDashboard(uuid, DashboardFields.INTERESTS_RECEIVED);
  const taxes = useDashboard(uuid, DashboardFields.TAXES);
  const transactionCosts = useDashboard(uuid, DashboardFields.COSTS);

  const positions = [...held, ...sold.total];
  const priceGain = getPortfolioAllTimeReturns(held, invested);
  const figures = {
    capital: { invested: { absolute: invested } },
    breakdown: {
      priceGain,
      dividends: toReturn(dividends, invested),
      interests: toReturn(interests, invested),
      realizedGain: toRealizedReturn(
        sumBy(positions, ({ realizedGains }) => realizedGains),
        positions,
        currency,
      ),
    },
    costs: { transactionCosts: { absolute: transactionCosts }, taxes: { absolute: taxes } },
  };
  return {
    ...figures,
    sections: getBreakdownSections(figures, t, 'exceptZero'),
    total: getTotalReturn(positions, priceGain, invested, {
      costs: transactionCosts,
      dividendsReceived: dividends + interests,
      taxes,
    }),
  };
};
