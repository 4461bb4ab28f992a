import {
  FeatureType,
  type GetPortfolioImportOptionQuery,
  type GetPortfolioImportOptionsQuery,
} from '@korvane/gql';
import type { TextKey } from '@korvane/translations';

type Option = NonNullable<GetPortfolioImportOptionQuery['option']>;
type ListedOption = NonNullable<GetPortfolioImportOptionsQuery['options']>[number];

/** A way of importing, with the fields of the list of providers. */
export type ListedFeature = ListedOption['features'][number];
/** A way of importing, with all fields of the selected provider. */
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

/** The branches of a bank. The user has to select one. */
export const getBics = (features: readonly ListedFeature[]): readonly Bic[] => {
  const feature = features.find(isOpenBanking);
  return (feature && 'bics' in feature && feature.bics) || [];
};

const OVERVIEW_TYPES: readonly FeatureType[] = [
  FeatureType.WALLET,
  FeatureType.OPENBANKING,
  FeatureType.API,
];

/** The data that a connection provides. They are the same for all ways of connecting. */
export const getOverview = (features: readonly ImportFeature[]): Partial<ImportOverview> => {
  const feature = features.find(({ type }) => OVERVIEW_TYPES.includes(type));
  return (feature && 'overview' in feature && feature.overview) || {};
};

type Mapping = { disabled: boolean; badge?: ImportOptionBadge };

/** The available ways of importing, with their badges. */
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
