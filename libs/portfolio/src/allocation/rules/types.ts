import { InstrumentCategoryEnum } from '@korvane/gql';
import { createEnumTypeguard } from '@korvane/utils';
import { memoize } from 'es-toolkit/function';
import { type Rule, toGroup } from './rule';

const isCategory = createEnumTypeguard(InstrumentCategoryEnum);
const { COMMODITY, COMMODITY_INSTRUMENT } = InstrumentCategoryEnum;

/** Groups by the kind of instrument. */
export const getTypeGroups: Rule = (t) => {
  const getGroups = memoize((kind: unknown) =>
    isCategory(kind) ? [toGroup(kind, t(`tools:${kind}`))] : [],
  );
  return ({ category, instrument }) =>
    getGroups(category === COMMODITY_INSTRUMENT ? COMMODITY : instrument?.category);
};
