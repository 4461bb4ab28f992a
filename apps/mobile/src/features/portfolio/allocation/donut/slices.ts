import type { AllocationGroup, AllocationPosition } from '@korvane/portfolio';
import { isAbsoluteReturn, type ReturnType } from '@korvane/settings';
import { CHART_UNIT_ALPHA_COLORS, CHART_UNIT_COLORS } from '@korvane/ui-kit/constants';
import { formatNumber, formatPercent } from '@korvane/utils';
import { getRepeatedArray } from '../../../../utils/get-repeated-array';

export interface ChartSector {
  x: string;
  /** From 0 to 1. */
  y: number;
  /** In the user's currency. */
  totalValue: number;
  title: string;
}

/** The index that means "no slice". */
export const defaultIndex = -1;

export const isDefaultIndex = (index: number) => index === defaultIndex;

/** Returns the first index that is not `defaultIndex`. */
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

/**
 * Returns a strong and a faded color for each slice. The colors repeat if there are more slices.
 */
export const getColors = (count: number) => {
  const times = Math.max(1, Math.ceil(count / CHART_UNIT_COLORS.length));
  return {
    mainColors: getRepeatedArray(CHART_UNIT_COLORS, times),
    defaultColors: getRepeatedArray(CHART_UNIT_ALPHA_COLORS, times),
  };
};

/** Returns the text in the middle of the chart for a slice. */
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
