import { clamp } from 'es-toolkit/math';
import { toReturn } from '../calculation/returns';
import type { Position } from '../record/position';
import type { AllocationGroup, AllocationPosition } from './breakdown';

/** Where a position belongs, and with how much of it. */
export interface Contribution {
  /** What has the same key is one group. */
  groupKey: string;
  params: Pick<AllocationGroup, 'name' | 'originalName'>;
  /** From 0 to 1; without it, the whole position. */
  share?: number;
}

export type GetGroups = (position: Position) => readonly Contribution[];

interface GroupState {
  params: Contribution['params'];
  total: number;
  purchasePrice: number;
  /** What each position adds to the total. */
  amounts: Map<Position, number>;
}

/** Free units gain an amount and no percentage. */
const getReturns = (value: number, purchasePrice: number) =>
  toReturn(value - purchasePrice, purchasePrice);

const getRatio = (part: number, whole: number) => clamp(part / whole, 0, 1);

/** The largest first; what is worth nothing has no place in a picture of shares. */
const listShares = <Share extends { ratio: number }>(shares: readonly Share[]) =>
  shares.filter(({ ratio }) => ratio > 0).sort((one, other) => other.ratio - one.ratio);

const toShare = (position: Position, amount: number, whole: number): AllocationPosition => {
  const { category, current_value: value, instrument, isin, logo, logo_dark, title } = position;
  return {
    category,
    isin,
    logo,
    logo_dark,
    // As in the list of positions.
    name: instrument?.short_name || title || isin,
    ratio: getRatio(amount, whole),
    returns: getReturns(value, position.unrealized_gain_purchase_price),
    total: amount,
  };
};

const reducePositions = (positions: readonly Position[], getGroups: GetGroups) => {
  const groups = new Map<string, GroupState>();
  for (const position of positions) {
    for (const { groupKey, params, share = 1 } of getGroups(position)) {
      const amount = position.current_value * share;
      const { amounts, purchasePrice, total } = groups.get(groupKey) ?? {
        amounts: new Map<Position, number>(),
        purchasePrice: 0,
        total: 0,
      };
      groups.set(groupKey, {
        params,
        total: total + amount,
        purchasePrice: purchasePrice + position.unrealized_gain_purchase_price * share,
        amounts: amounts.set(position, (amounts.get(position) ?? 0) + amount),
      });
    }
  }
  return [...groups.values()];
};

/** Sorts positions into groups; one that belongs to several counts in each with its share. */
const group = (positions: readonly Position[], getGroups: GetGroups): AllocationGroup[] => {
  const states = reducePositions(positions, getGroups);
  const whole = states.reduce((sum, { total }) => sum + total, 0);
  return listShares(
    states.map(({ amounts, params, purchasePrice, total }) => ({
      ...params,
      positions: listShares(
        Array.from(amounts, ([position, amount]) => toShare(position, amount, total)),
      ),
      ratio: getRatio(total, whole),
      returns: getReturns(total, purchasePrice),
      total,
    })),
  );
};

/** All positions side by side. */
const list = (positions: readonly Position[], total: number) =>
  listShares(positions.map((position) => toShare(position, position.current_value, total)));

export const Grouping = { getRatio, getReturns, group, list };
