import { InstrumentCategoryEnum } from '@korvane/gql';
import { getAssetLocKey, getMappedAssetName } from '@korvane/instruments';
import { createRule, toGroup } from './rule';

const { ESTATE, STOCK } = InstrumentCategoryEnum;

export const getSectorGroups = createRule({
  getParts: ({ sectors }) => sectors,
  getName({ instrument }, { sector }) {
    // Real estate belongs to the same sector as real estate companies.
    if (instrument?.category === ESTATE) return 'Real Estate';
    return instrument?.category === STOCK ? sector : null;
  },
  toNamedGroup: (sector, t) =>
    getMappedAssetName(sector) && toGroup(sector, t(`tools:${getAssetLocKey(sector)}`)),
});
