import { InstrumentCategoryEnum } from '@korvane/gql';
import type { TextKey } from '@korvane/translations';
import { memoize } from 'es-toolkit/function';
import { Asset, AssetClass } from '../../vocabulary/breakdowns';
import { getFundamentals, isFund, type Rule, toGroup, toOtherGroup } from './rule';

interface Row {
  asset: Asset;
  text: TextKey;
  /** The kinds of instruments that belong to it. */
  categories?: readonly unknown[];
  /** The asset classes of funds that belong to it. */
  funds?: readonly unknown[];
  /** The asset classes that belong to it for every kind of instrument. */
  classes?: readonly unknown[];
}

const { BOND, CASH, COMMODITY, COMMODITY_INSTRUMENT, CRYPTO, DERIVATIVE, NFT, STARTUP, STOCK } =
  InstrumentCategoryEnum;
const { EQUITY, FIXED_INCOME, REAL_ESTATE, REAL_ESTATE_2 } = AssetClass;

/** The first row that matches is used. */
const ROWS: readonly Row[] = [
  {
    asset: Asset.BONDS,
    text: 'tools:bonds',
    categories: [BOND],
    funds: [FIXED_INCOME],
    classes: [AssetClass.BOND],
  },
  { asset: Asset.CASH, text: 'tools:cash', categories: [CASH], funds: [AssetClass.CASH] },
  {
    asset: Asset.COMMODITIES,
    text: 'tools:commodity',
    categories: [COMMODITY, COMMODITY_INSTRUMENT],
  },
  {
    asset: Asset.CRYPTO,
    text: 'tools:crypto',
    categories: [CRYPTO, NFT],
    funds: [AssetClass.CRYPTO],
  },
  { asset: Asset.DERIVATIVES, text: 'instrument:category_derivative', categories: [DERIVATIVE] },
  {
    asset: Asset.REAL_ESTATE,
    text: 'tools:real_estate',
    classes: [REAL_ESTATE, REAL_ESTATE_2],
  },
  { asset: Asset.EQUITY, text: 'tools:equity', categories: [STARTUP, STOCK], funds: [EQUITY] },
];

/** Groups by asset class. A real estate fund counts as real estate, not as equity. */
export const getAssetGroups: Rule = (t) => {
  const other = toOtherGroup(t);
  const toAssetGroup = memoize(({ asset, text }: Row) => toGroup(asset, t(text).trim()));
  return (position) => {
    const { asset_class: assetClass } = getFundamentals(position);
    const category = position.instrument?.category;
    const row = ROWS.find(
      ({ categories, classes, funds }) =>
        categories?.includes(category) ||
        classes?.includes(assetClass) ||
        (isFund(position) && funds?.includes(assetClass)),
    );
    return [row ? toAssetGroup(row) : other];
  };
};
