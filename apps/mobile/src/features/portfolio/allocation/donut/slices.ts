import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { isAbsoluteReturn, type ReturnType } from '@korvane/settings';
import { CHART_UNIT_ALPHA_COLORS, CHART_UNIT_COLORS } from '@korvane/ui-kit/constants';
import { formatNumber, formatPercent } from '@korvane/utils';
import { getRepeatedArray } from '../../../../utils/get-repeated-array';

export interface ChartSector {
  x: string;
  /** From 0 to 1. */
  y: number;
  /** In the person's currency. */
  totalValue: number;
  title: string;
}

/** Stands for no slice at all. */
export const defaultIndex = -1;

export const isDefaultIndex = (index: number) => index === defaultIndex;

/** The first that is one. */
export const getActiveSlice = (...indices: readonly number[]) =>
  indices.find((index) => !isDefaultIndex(index)) ?? defaultIndex;

type Share = Pick<AllocationGroup | AllocationPosition, 'name' | 'ratio' | 'total'>;

const toSector = ({ name, ratio, total }: Share): ChartSector => ({
  x: name,
  y: ratio,
  totalValue: total,
  title: name,
});

export const getChartSectorsByCategories = (groups: readonly AllocationGroup[]) =>
  groups.map(toSector);

export const getChartSectorsByPositions = <Positions extends readonly AllocationPosition[]>(
  positions: Positions | undefined,
) => positions?.map(toSector);

/** A colour for each slice, strong and faded; after the last one they begin anew. */
export const getColors = (count: number) => {
  const times = Math.max(1, Math.ceil(count / CHART_UNIT_COLORS.length));
  return {
    mainColors: getRepeatedArray(CHART_UNIT_COLORS, times),
    defaultColors: getRepeatedArray(CHART_UNIT_ALPHA_COLORS, times),
  };
};

/** What the middle of the chart says about a slice. */
export const getHighlightedText = (
  { name, ratio, total }: Share,
  returnType: ReturnType,
  locale: string,
  currency: string,
) => {
  const isSensitive = isAbsoluteReturn(returnType);
  return {
    isSensitive,
    title: isSensitive
      ? formatNumber(total, { currency, locale })
      : formatPercent(ratio, { locale }),
    description: name,
  };
};
