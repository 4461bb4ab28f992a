import { is } from '@korvane/instruments';
import { createEnumTypeguard } from '@korvane/utils';
import { Region } from '../../vocabulary/breakdowns';
import { createRule, toGroup } from './rule';

const isRegion = createEnumTypeguard(Region);

export const getRegionGroups = createRule({
  getParts: ({ invest_regions }) =>
    invest_regions?.map(({ percentage, region }) => ({ name: region, value: percentage })),
  getName: ({ instrument }, { region }) =>
    is.bond(instrument?.category) || is.stock(instrument?.category) ? region : null,
  toNamedGroup: (region, t) =>
    isRegion(region) ? toGroup(region, t(`allocation:region_${region}`).trim()) : undefined,
});
