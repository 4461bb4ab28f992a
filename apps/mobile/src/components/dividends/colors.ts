import { CHART_UNIT_COLORS, getChartUnitColorByIndex } from '@korvane/ui-kit/constants';
import { uniq } from 'es-toolkit/array';

type OfInstrument = { isin: string };
type Colors = ReadonlyMap<string, string>;

/** Colours by instrument for paid dividends, and greyer ones for future dividends. */
export type DividendsColors = { paid: Colors; future: Colors };

/** Mixes a colour with grey. Unlike a transparent colour, the result is visible in both themes. */
const makeGreyer = (color: string) => {
  const levels = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  const mixed = levels.map((level) => Math.round((level + GREY) / 2).toString(16));
  return `#${mixed.join('')}`;
};

const GREY = 0xa0;
const GREYER_COLORS = CHART_UNIT_COLORS.map(makeGreyer);

export const getDividendsColors = (dividends: readonly OfInstrument[]): DividendsColors => {
  const isins = uniq(dividends.map(({ isin }) => isin));
  const getColors = (colors: readonly string[]) =>
    new Map(isins.map((isin, index) => [isin, getChartUnitColorByIndex(index, colors)]));
  return { paid: getColors(CHART_UNIT_COLORS), future: getColors(GREYER_COLORS) };
};

/** The two colours of one instrument. */
export const getInstrumentColor = ({ paid, future }: DividendsColors, isin: string) => ({
  paid: paid.get(isin) ?? '',
  future: future.get(isin) ?? '',
});
