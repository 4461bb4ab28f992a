import type { Translate } from '@korvane/translations';
import { sumBy } from 'es-toolkit/math';
import type { Position } from '../record/position';
import { BreakdownType } from '../vocabulary/breakdowns';
import type { Breakdowns } from './breakdown';
import { Grouping } from './grouping';
import { getAssetGroups } from './rules/assets';
import { getCountryGroups } from './rules/countries';
import { getCurrencyGroups } from './rules/currencies';
import { getRegionGroups } from './rules/regions';
import type { Rule } from './rules/rule';
import { getSectorGroups } from './rules/sectors';
import { getTypeGroups } from './rules/types';

/** In the order in which they are shown, after the plain list of positions. */
const RULES: readonly [id: keyof Omit<Breakdowns, 'positions'>, rule: Rule][] = [
  [BreakdownType.TYPES, getTypeGroups],
  [BreakdownType.REGIONS, getRegionGroups],
  [BreakdownType.SECTORS, getSectorGroups],
  [BreakdownType.ASSETS, getAssetGroups],
  [BreakdownType.COUNTRIES, getCountryGroups],
  [BreakdownType.CURRENCIES, getCurrencyGroups],
];

const ALL = Object.values(BreakdownType);

/** The wanted breakdowns of a portfolio, without those that would be empty. */
export const getBreakdowns = (
  positions: readonly Position[],
  t: Translate,
  wanted: readonly BreakdownType[] = ALL,
): Breakdowns => {
  const breakdowns: Breakdowns = {};
  if (wanted.includes(BreakdownType.POSITIONS)) {
    const total = sumBy(positions, ({ current_value }) => current_value);
    const shares = Grouping.list(positions, total);
    if (shares.length > 0) {
      const id = BreakdownType.POSITIONS;
      breakdowns[id] = { id, name: t(`allocation:${id}`), type: 'flat', positions: shares };
    }
  }
  for (const [id, rule] of RULES) {
    if (!wanted.includes(id)) continue;
    const groups = Grouping.group(positions, rule(t));
    if (groups.length === 0) continue;
    breakdowns[id] = {
      id,
      name: t(`allocation:${id}`),
      description: t(`allocation:${id}_explanation`),
      type: 'grouped',
      groups,
    };
  }
  return breakdowns;
};
