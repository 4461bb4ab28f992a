import {
  CHART_UNIT_ALPHA_COLORS,
  CHART_UNIT_COLORS,
  getChartUnitColorByIndex,
} from '@korvane/ui-kit/constants';
import { uniq } from 'es-toolkit/array';

type OfInstrument = { isin: string };
type Colors = ReadonlyMap<string, string>;

/** Of what an instrument has paid, and paler of what it is going to pay. */
export type DividendsColors = { paid: Colors; future: Colors };

export const getDividendsColors = (dividends: readonly OfInstrument[]): DividendsColors => {
  const isins = uniq(dividends.map(({ isin }) => isin));
  const getColors = (colors: readonly string[]) =>
    new Map(isins.map((isin, index) => [isin, getChartUnitColorByIndex(index, colors)]));
  return { paid: getColors(CHART_UNIT_COLORS), future: getColors(CHART_UNIT_ALPHA_COLORS) };
};

/** The two colours of one instrument. */
export const getInstrumentColor = ({ paid, future }: DividendsColors, isin: string) => ({
  paid: paid.get(isin) ?? '',
  future: future.get(isin) ?? '',
});
