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
 * The value and the breakdowns of a portfolio. The breakdowns are null until the positions are
 * loaded. Both are of the same moment, so that the total is the sum of the parts. Callers that need
 * only some breakdowns name them in `wanted`, as a constant array, so that the others aren't
 * calculated.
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
 * The positions of a portfolio, updated with live prices only every few seconds. Another portfolio,
 * a trade or another currency shows at once, because each of them changes the key.
 */
const useCalmPositions = (uuid: string) => {
  const positions = useDashboard(uuid, DashboardFields.POSITIONS);
  const purchasePrice = sumBy(positions, (position) => position.unrealized_gain_purchase_price);
  const key = `${uuid} ${positions.length} ${purchasePrice}`;

  const [shown, setShown] = useState<{ key: string; positions: Position[] }>({ key, positions });
  // A transition, so that these updates don't delay the response to the user's input.
  const [show] = useState(() =>
    throttle(
      (next: typeof shown) => startTransition(() => setShown(next)),
      BREAKDOWN_RECALCULATE_INTERVAL,
    ),
  );
  useEffect(() => show({ key, positions }), [show, key, positions]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: drops updates for the old key.
  useEffect(() => () => show.cancel(), [show, key]);
  return shown.key === key ? shown.positions : positions;
};
