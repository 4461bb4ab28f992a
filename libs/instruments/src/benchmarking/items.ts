import type { ImageSourcePropType } from 'react-native';

/** An address, or an image that is part of the application. */
type Logo = ImageSourcePropType | string | null;

/** An instrument or a portfolio that is compared. */
export interface BenchmarkItem {
  /** The symbol of an instrument, or the uuid of a portfolio. */
  id: string;
  title: string;
  type: 'INSTRUMENT' | 'PORTFOLIO';
  logo: Logo;
  logo_dark: Logo;
  color?: string;
}

export interface BenchmarkInstrument {
  symbol: string;
  short_name?: string | null;
  name?: string | null;
  logo?: Logo;
  logo_dark?: Logo;
}

export interface BenchmarkDashboard {
  uuid: string;
  name: string;
}

export type BenchmarkRecord = BenchmarkInstrument | BenchmarkDashboard | BenchmarkItem;

export const COLORS = ['#253BBD', '#4D8FE4', '#4DE4A6', '#57DEEA', '#B26EB2', '#45FC42'] as const;

/** Each item needs a colour of its own. */
export const ITEMS_LIMIT = COLORS.length;

export const mapInstrument = (instrument: BenchmarkInstrument): BenchmarkItem => ({
  id: instrument.symbol,
  title: instrument.short_name || instrument.name || instrument.symbol,
  type: 'INSTRUMENT',
  logo: instrument.logo ?? null,
  logo_dark: instrument.logo_dark ?? null,
});

export const mapDashboard = ({ name, uuid }: BenchmarkDashboard): BenchmarkItem => ({
  id: uuid,
  title: name,
  type: 'PORTFOLIO',
  logo: null,
  logo_dark: null,
});

export const isPortfolio = ({ type }: BenchmarkItem) => type === 'PORTFOLIO';

/** Converts an instrument or a portfolio to an item. */
export const getSafeBenchmarkItem = (record: BenchmarkRecord): BenchmarkItem => {
  if ('uuid' in record) return mapDashboard(record);
  return 'symbol' in record ? mapInstrument(record) : record;
};

const colour = (items: readonly BenchmarkItem[]): BenchmarkItem[] =>
  items.map((item, place) => ({ ...item, color: COLORS[place] }));

/** The first items of a comparison: the portfolio or instrument for which it was opened. */
export const getInitialItemsState = (
  dashboards: readonly BenchmarkDashboard[],
  instrument?: BenchmarkInstrument | null,
  uuid?: string | null,
): BenchmarkItem[] =>
  colour(
    [
      ...dashboards.filter((dashboard) => uuid && dashboard.uuid === uuid),
      ...(instrument ? [instrument] : []),
    ].map(getSafeBenchmarkItem),
  );

/**
 * Adds the record, or removes it if it's already there. After a removal, the others keep their
 * colours; an addition assigns all colours again.
 */
export const getUpdatedItems = (
  record: BenchmarkRecord,
  items: readonly BenchmarkItem[],
): readonly BenchmarkItem[] => {
  const item = getSafeBenchmarkItem(record);
  const others = items.filter(({ id }) => id !== item.id);
  if (others.length < items.length) return others;
  return items.length < ITEMS_LIMIT ? colour([...items, item]) : items;
};
