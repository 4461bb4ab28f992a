import {
  FeatureType,
  type GetPortfolioImportOptionQuery,
  type GetPortfolioImportOptionsQuery,
} from '@korvane/gql';
import type { TextKey } from '@korvane/translations';

type Option = NonNullable<GetPortfolioImportOptionQuery['option']>;
type ListedOption = NonNullable<GetPortfolioImportOptionsQuery['options']>[number];

/** A way of importing from a source, as the list of sources tells it. */
export type ListedFeature = ListedOption['features'][number];
/** A way of importing from the source that was chosen. */
export type ImportFeature = Option['features'][number];

export type ImportOverview = NonNullable<Extract<ImportFeature, { overview: unknown }>['overview']>;
export type Bic = NonNullable<Extract<ListedFeature, { bics: unknown }>['bics']>[number];

export const ImportOptionBadge = {
  RECOMMENDED: 'recommended',
  FASTEST: 'fastest',
  ACCURATE: 'accurate',
} as const;
export type ImportOptionBadge = (typeof ImportOptionBadge)[keyof typeof ImportOptionBadge];

export const BADGE_NAMES: Readonly<Record<ImportOptionBadge, TextKey>> = {
  [ImportOptionBadge.RECOMMENDED]: 'shared:most_popular',
  [ImportOptionBadge.FASTEST]: 'portfolio_import:fastest',
  [ImportOptionBadge.ACCURATE]: 'portfolio_import:accurate',
};

type Typed = { type: FeatureType };

export const isOpenBanking = ({ type }: Typed) => type === FeatureType.OPENBANKING;
export const isManual = ({ type }: Typed) => type === FeatureType.MANUAL;

/** The branches of a bank, of which one has to be chosen. */
export const getBics = (features: readonly ListedFeature[]): readonly Bic[] => {
  const feature = features.find(isOpenBanking);
  return (feature && 'bics' in feature && feature.bics) || [];
};

const OVERVIEW_TYPES: readonly FeatureType[] = [
  FeatureType.WALLET,
  FeatureType.OPENBANKING,
  FeatureType.API,
];

/** What connecting the source gives; it is the same for each way of doing so. */
export const getOverview = (features: readonly ImportFeature[]): Partial<ImportOverview> => {
  const feature = features.find(({ type }) => OVERVIEW_TYPES.includes(type));
  return (feature && 'overview' in feature && feature.overview) || {};
};

type Mapping = { disabled: boolean; badge?: ImportOptionBadge };

/** The ways that are open, with what speaks for them. */
export const getMappedFeatures = <Feature extends ListedFeature>(
  features: readonly Feature[],
): (Feature & Mapping)[] => {
  const hasOpenBanking = features.some(isOpenBanking);
  return features
    .map((feature): Feature & Mapping => {
      if (hasOpenBanking && isManual(feature)) {
        return { ...feature, badge: ImportOptionBadge.ACCURATE, disabled: false };
      }
      return { ...feature, disabled: 'is_supported' in feature && !feature.is_supported };
    })
    .filter(({ disabled }) => !disabled);
};
