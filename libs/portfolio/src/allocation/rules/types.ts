import { InstrumentCategoryEnum } from '@korvane/gql';
import { createEnumTypeguard } from '@korvane/utils';
import { type Rule, toGroup } from './rule';

const isCategory = createEnumTypeguard(InstrumentCategoryEnum);
const { COMMODITY, COMMODITY_INSTRUMENT } = InstrumentCategoryEnum;

/** By the kind of instrument; whatever is held is one of them. */
export const getTypeGroups: Rule =
  (t) =>
  ({ category, instrument }) => {
    const kind = category === COMMODITY_INSTRUMENT ? COMMODITY : instrument?.category;
    return isCategory(kind) ? [toGroup(kind, t(`tools:${kind}`))] : [];
  };
