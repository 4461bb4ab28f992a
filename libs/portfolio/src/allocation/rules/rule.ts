import { InstrumentCategoryEnum } from '@korvane/gql';
import { fillRatioList } from '@korvane/instruments';
import type { Translate } from '@korvane/translations';
import { includes, type Nullish } from '@korvane/utils';
import { memoize } from 'es-toolkit/function';
import { snakeCase } from 'es-toolkit/string';
import type { Position } from '../../record/position';
import type { Contribution, GetGroups } from '../grouping';

export type Rule = (t: Translate) => GetGroups;

interface Part {
  name: string | null;
  /** In percent. */
  value: number | null;
}

/** Every kind of instrument has some of these fields. */
interface Fundamentals {
  asset_class?: string | null;
  base_currency?: string | null;
  country?: string | null;
  currencies?: readonly { code: string | null; value: number | null }[] | null;
  currency?: string | null;
  home_exchange_currency?: string | null;
  invest_countries?: readonly { code: string | null; value: number | null }[] | null;
  invest_regions?: readonly { region: string | null; percentage: number | null }[] | null;
  region?: string | null;
  sector?: string | null;
  sectors?: readonly Part[] | null;
}

export const getFundamentals = ({ instrument }: Position): Fundamentals =>
  instrument?.fundamentals ?? {};

export const isFund = ({ instrument }: Position) =>
  includes([InstrumentCategoryEnum.ETF, InstrumentCategoryEnum.MUTUAL_FUND], instrument?.category);

const OTHER = 'other';

/** Names that differ only in case or punctuation belong to the same group. */
export const toGroup = (key: string, name: string, originalName = key): Contribution => ({
  groupKey: snakeCase(key),
  params: { name, originalName },
});

export const toOtherGroup = (t: Translate) => toGroup(OTHER, t('tools:other'));

interface View {
  /** The parts of a fund. Without them, the whole fund belongs to one group. */
  getParts: (fundamentals: Fundamentals) => readonly Part[] | Nullish;
  /** The name of the group for every other instrument. */
  getName: (position: Position, fundamentals: Fundamentals) => string | Nullish;
  /** Returns undefined for an unknown name. */
  toNamedGroup: (name: string, t: Translate) => Contribution | undefined;
}

/**
 * Creates a rule that groups positions by one property. Positions without a known group, and the
 * rest of a fund, belong to "other".
 */
export const createRule =
  ({ getName, getParts, toNamedGroup }: View): Rule =>
  (t) => {
    // Memoised, because funds have the same few parts again and again.
    const toKnownGroup = memoize(
      (name: string | Nullish) =>
        (name && snakeCase(name) !== OTHER && toNamedGroup(name, t)) || toOtherGroup(t),
    );

    return (position) => {
      const fundamentals = getFundamentals(position);
      const parts = isFund(position) ? getParts(fundamentals) : null;
      if (!parts) return [toKnownGroup(getName(position, fundamentals))];
      return fillRatioList({
        list: parts,
        nameField: 'name',
        valueField: 'value',
        getGroupIdByItemName: snakeCase,
        groupIdToAddMissingRatio: OTHER,
      }).map(({ name, value }) => ({ ...toKnownGroup(name), share: Number(value) / 100 }));
    };
  };
