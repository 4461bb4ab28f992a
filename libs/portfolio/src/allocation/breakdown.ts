import type { Return } from '../calculation/position';
import type { Position } from '../record/position';
import type { BreakdownType } from '../vocabulary/breakdowns';

/** A position with its share of the portfolio, or of the group that it belongs to. */
export interface AllocationPosition
  extends Pick<Position, 'category' | 'isin' | 'logo' | 'logo_dark'> {
  name: string;
  /** From 0 to 1. */
  ratio: number;
  returns: Return;
  /** The part of its value that belongs to this group. */
  total: number;
}

export interface AllocationGroup {
  name: string;
  /** The name before translation. */
  originalName: string;
  positions: AllocationPosition[];
  ratio: number;
  returns: Return;
  total: number;
}

export interface FlatBreakdown {
  id: BreakdownType;
  name: string;
  type: 'flat';
  positions: AllocationPosition[];
}

export interface GroupedBreakdown {
  id: BreakdownType;
  name: string;
  type: 'grouped';
  /** Explains the breakdown in a sentence or two. */
  description: string;
  groups: AllocationGroup[];
}

export type Breakdowns = {
  [BreakdownType.POSITIONS]?: FlatBreakdown;
} & Partial<Record<Exclude<BreakdownType, 'positions'>, GroupedBreakdown>>;
