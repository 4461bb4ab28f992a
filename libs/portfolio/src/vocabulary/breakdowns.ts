/** The breakdowns of a portfolio. */
export const BreakdownType = {
  ASSETS: 'assets',
  COUNTRIES: 'countries',
  CURRENCIES: 'currencies',
  POSITIONS: 'positions',
  REGIONS: 'regions',
  SECTORS: 'sectors',
  TYPES: 'types',
} as const;
/**
 * The type shares its name with the object but stands for the values, such as 'assets', not the
 * keys. A new entry in the object extends it automatically.
 */
export type BreakdownType = (typeof BreakdownType)[keyof typeof BreakdownType];

/** The groups of the breakdown by assets. */
export const Asset = {
  BONDS: 'bonds',
  CASH: 'cash',
  COMMODITIES: 'commodities',
  CRYPTO: 'crypto',
  DERIVATIVES: 'derivatives',
  EQUITY: 'equity',
  REAL_ESTATE: 'real_estate',
  OTHER: 'other',
} as const;
export type Asset = (typeof Asset)[keyof typeof Asset];

/** The asset classes as the API writes them. */
export const AssetClass = {
  ALTERNATIVES: 'Alternatives',
  BOND: 'BOND',
  CASH: 'CASH',
  COMMODITY: 'Commodity',
  CRYPTO: 'crypto',
  EQUITY: 'EQUITY',
  FIXED_INCOME: 'FIXED_INCOME',
  MIXEDMULTI: 'MIXEDMULTI',
  MONEY_MARKET: 'MM',
  OTHER: 'OTHER',
  REAL_ESTATE: 'RE',
  REAL_ESTATE_2: 'REALESTATE',
} as const;
/**
 * The spelling follows no single pattern ('CASH', 'Commodity', 'crypto'), so compare with these
 * constants and don't change the case. Real estate has two values, 'RE' and 'REALESTATE', and code
 * that looks for it has to accept both.
 */
export type AssetClass = (typeof AssetClass)[keyof typeof AssetClass];

/**
 * Japan and the United Kingdom are regions of their own, beside those for developed Asia and
 * Europe.
 */
export const Region = {
  AFRICA_MIDDLE_EAST: 'africa_middle_east',
  ASIA_DEVELOPED: 'asia_developed',
  ASIA_EMERGING: 'asia_emerging',
  AUSTRALASIA: 'australasia',
  EUROPE_DEVELOPED: 'europe_developed',
  EUROPE_EMERGING: 'europe_emerging',
  JAPAN: 'japan',
  LATIN_AMERICA: 'latin_america',
  NORTH_AMERICA: 'north_america',
  OTHER: 'other',
  UNITED_KINGDOM: 'united_kingdom',
} as const;
export type Region = (typeof Region)[keyof typeof Region];

/** Milliseconds between two recalculations of the breakdowns while prices move. */
export const BREAKDOWN_RECALCULATE_INTERVAL = 7500;
