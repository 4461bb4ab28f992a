import { clamp } from 'es-toolkit/math';
import { toReturn } from '../calculation/returns';
import type { Position } from '../record/position';
import type { AllocationGroup, AllocationPosition } from './breakdown';

/** A group that a position belongs to, and how much of the position does. */
export interface Contribution {
  /** Contributions with the same key form one group. */
  groupKey: string;
  params: Pick<AllocationGroup, 'name' | 'originalName'>;
  /** From 0 to 1. Without it, the whole position belongs to the group. */
  share?: number;
}

export type GetGroups = (position: Position) => readonly Contribution[];

/** Value and purchase price of a position, or of a whole group. */
interface Part {
  total: number;
  purchasePrice: number;
}

interface GroupState extends Part {
  params: Contribution['params'];
  parts: Map<Position, Part>;
}

const NOTHING: Part = { total: 0, purchasePrice: 0 };

/** Free units have an absolute return, but no percentage. */
const getReturns = ({ total, purchasePrice }: Part) =>
  toReturn(total - purchasePrice, purchasePrice);

const addParts = (one: Part, other: Part): Part => ({
  total: one.total + other.total,
  purchasePrice: one.purchasePrice + other.purchasePrice,
});

const takePart = (position: Position, share = 1): Part => ({
  total: position.current_value * share,
  purchasePrice: position.unrealized_gain_purchase_price * share,
});

const getRatio = (part: number, whole: number) => clamp(part / whole, 0, 1);

/** Sorts by share, the largest first, and leaves out what is worth nothing. */
const listShares = <Share extends { ratio: number }>(shares: readonly Share[]) =>
  shares.filter(({ ratio }) => ratio > 0).sort((one, other) => other.ratio - one.ratio);

const toShare = (position: Position, part: Part, whole: number): AllocationPosition => {
  const { category, instrument, isin, logo, logo_dark, title } = position;
  return {
    category,
    isin,
    logo,
    logo_dark,
    // The same name as in the list of positions.
    name: instrument?.short_name || title || isin,
    ratio: getRatio(part.total, whole),
    returns: getReturns(part),
    total: part.total,
  };
};

const reducePositions = (positions: readonly Position[], getGroups: GetGroups) => {
  const groups = new Map<string, GroupState>();
  for (const position of positions) {
    for (const { groupKey, params, share } of getGroups(position)) {
      const part = takePart(position, share);
      const { parts, ...sum } = groups.get(groupKey) ?? { ...NOTHING, parts: new Map() };
      groups.set(groupKey, {
        ...addParts(sum, part),
        params,
        parts: parts.set(position, addParts(parts.get(position) ?? NOTHING, part)),
      });
    }
  }
  return [...groups.values()];
};

/** Groups positions. A position that belongs to several groups counts in each with its share. */
const group = (positions: readonly Position[], getGroups: GetGroups): AllocationGroup[] => {
  const states = reducePositions(positions, getGroups);
  const whole = states.reduce((sum, { total }) => sum + total, 0);
  return listShares(
    states.map(({ params, parts, ...sum }) => ({
      ...params,
      positions: listShares(
        Array.from(parts, ([position, part]) => toShare(position, part, sum.total)),
      ),
      ratio: getRatio(sum.total, whole),
      returns: getReturns(sum),
      total: sum.total,
    })),
  );
};

/** All positions without groups. */
const list = (positions: readonly Position[], total: number) =>
  listShares(positions.map((position) => toShare(position, takePart(position), total)));

export const Grouping = { getRatio, getReturns, group, list };
