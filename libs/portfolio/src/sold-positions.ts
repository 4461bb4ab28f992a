import { is } from '@korvane/instruments';
import { type TextKey, type Translate, useTranslation } from '@korvane/translations';
import { formatPercent, getHoldingPeriod } from '@korvane/utils';
import { divide } from './calculation/returns';
import { DashboardFields } from './record/dashboard-record';
import type { Position } from './record/position';
import { useDashboard } from './store/selectors';

export interface SoldPositionsGroup {
  title: string;
  hidden: boolean;
  positions: Position[];
}

/** The positions of a portfolio that were sold completely or in part. */
export const useDashboardSoldPositions = (uuid: string) => {
  const { t } = useTranslation();
  const sold = useDashboard(uuid, DashboardFields.SOLD);
  const toGroup = (title: TextKey, positions: Position[]): SoldPositionsGroup => ({
    title: t(title, { count: positions.length }),
    hidden: positions.length === 0,
    positions,
  });
  return {
    total: toGroup('dashboard:sold_positions_total', sold.total),
    partial: toGroup(
      'dashboard:sold_positions_partially',
      // Money that is taken out of an account isn't a sale.
      sold.partial.filter(({ category }) => !is.cash(category)),
    ),
  };
};

type PurchasePrices = Pick<
  Position,
  'realized_gain_purchase_price' | 'unrealized_gain_purchase_price'
>;

/** How much of everything that was bought has been sold, measured by purchase price. */
export const getPartiallySoldRatio = ({
  realized_gain_purchase_price: sold,
  unrealized_gain_purchase_price: held,
}: PurchasePrices) => divide(sold, held + sold);

export const getPartiallySoldPercent = (position: PurchasePrices, locale: string) =>
  formatPercent(getPartiallySoldRatio(position), { locale });

/** How long a position was held, in words; undefined for less than a second. */
export const getSoldPositionDaysHold = (
  { opened, closed }: Pick<Position, 'opened' | 'closed'>,
  t: Translate,
) => {
  const { range, period } = getHoldingPeriod(opened, closed);
  return range ? `${range} ${t(`tools:${period}`, { count: range })}` : undefined;
};
