import { useTranslation } from '@korvane/translations';
import { throttle } from 'es-toolkit/function';
import { sumBy } from 'es-toolkit/math';
import { startTransition, useEffect, useMemo, useState } from 'react';
import { DashboardFields } from '../record/dashboard-record';
import type { Position } from '../record/position';
import { useDashboard } from '../store/selectors';
import { BREAKDOWN_RECALCULATE_INTERVAL, type BreakdownType } from '../vocabulary/breakdowns';
import { getBreakdowns } from './get-breakdowns';

/**
 * What a portfolio is worth and made of; null until its positions are there. Both are of the same
 * moment, so that the sum is that of the parts. Callers that don't show all sides name those that they
 * do, in a list that stays the same: the rest isn't worked out.
 */
export const useDashboardBreakdown = (uuid: string, wanted?: readonly BreakdownType[]) => {
  const { t } = useTranslation();
  const positions = useCalmPositions(uuid);
  const total = sumBy(positions, ({ current_value }) => current_value);
  const breakdown = useMemo(
    () => (positions.length > 0 ? getBreakdowns(positions, t, wanted) : null),
    [positions, t, wanted],
  );
  return { breakdown, total };
};

/**
 * The positions of a portfolio, which live prices move only now and then. Another portfolio, a trade
 * or another currency shows at once: any of them changes what was paid.
 */
const useCalmPositions = (uuid: string) => {
  const positions = useDashboard(uuid, DashboardFields.POSITIONS);
  const purchasePrice = sumBy(positions, (position) => position.unrealized_gain_purchase_price);
  const key = `${uuid} ${positions.length} ${purchasePrice}`;

  const [shown, setShown] = useState<{ key: string; positions: Position[] }>({ key, positions });
  // Nobody has asked for these: whatever is touched meanwhile comes first.
  const [show] = useState(() =>
    throttle(
      (next: typeof shown) => startTransition(() => setShown(next)),
      BREAKDOWN_RECALCULATE_INTERVAL,
    ),
  );
  useEffect(() => show({ key, positions }), [show, key, positions]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what waited for the old key is void.
  useEffect(() => () => show.cancel(), [show, key]);
  return shown.key === key ? shown.positions : positions;
};
