import { InstrumentCategoryEnum } from '@korvane/gql';
import type { TextName } from '@korvane/translations';
import { Logger, toLowerCase } from '@korvane/utils';
import { SECTORS_MAPPING, Sector } from './sectors';

const ASSET_CLASSES_AND_REGIONS: TextName<'tools'>[] = [
  'equity',
  'bonds',
  'commodities',
  'emergingmarkets',
  'pacific',
  'europe',
  'world',
  'us',
  'northamerica',
  'japan',
  'mutual_fund',
];

/** Everything that has a translation in "tools". */
const SUPPORTED: ReadonlySet<string> = new Set<TextName<'tools'>>([
  ...ASSET_CLASSES_AND_REGIONS,
  ...Object.values(Sector).map(toLowerCase),
  ...Object.values(InstrumentCategoryEnum),
]);

export const getMappedAssetName = (name = ''): Sector | undefined =>
  Object.hasOwn(SECTORS_MAPPING, name)
    ? SECTORS_MAPPING[name as keyof typeof SECTORS_MAPPING]
    : undefined;

export const isSupportedAsset = (value: string) => SUPPORTED.has(value.toLowerCase());

/** The key in "tools" of a sector, an asset class, a region or a category. */
export const getAssetLocale = (value = ''): TextName<'tools'> => {
  if (isSupportedAsset(value)) return value.toLowerCase() as TextName<'tools'>;
  if (value) Logger.warn(`${value} not supported`);
  return 'other';
};

/** The key in "tools" of a sector, given its name in the API. */
export const getAssetLocKey = (name = '') => getAssetLocale(getMappedAssetName(name));
