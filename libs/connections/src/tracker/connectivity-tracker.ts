import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { Analytics } from '@korvane/utils';
import { CustomSlug } from '../vocabulary/custom-slug';

type Slug = string | null | undefined;
type Type = FeatureType | null | undefined;

const { EVENTS } = Analytics;

/** The reason that is reported when a bank's page ends with an error. */
export const FINAPI_EXTERNAl_ERROR = 'Finapi external error';

const NOT_APPLICABLE = 'N/a';

const OWN_SLUGS: readonly string[] = [
  CustomSlug.KORVANE,
  CustomSlug.PORTFOLIO_PERFORMANCE,
  CustomSlug.CUSTOM_PORTFOLIO,
];

const REPORTED_TYPES: Record<FeatureType, string> = {
  [FeatureType.OPENBANKING]: 'API',
  [FeatureType.WALLET]: 'API',
  [FeatureType.API]: 'API',
  [FeatureType.PDF]: 'IMPORT',
  [FeatureType.CSV]: 'IMPORT',
  [FeatureType.MANUAL]: 'MANUAL',
  [FeatureType.PLAID]: 'PLAID',
  [FeatureType.FLANKS]: 'FLANKS',
};

const getSource = (slug: Slug) => {
  if (!slug) return NOT_APPLICABLE;
  return OWN_SLUGS.includes(slug) ? 'custom' : slug;
};

const getAttempt = (slug: Slug, type: Type) => ({
  source: getSource(slug),
  type: type ? REPORTED_TYPES[type] : NOT_APPLICABLE,
});

const count = (event: string) => (slug?: Slug, type?: Type) =>
  Analytics.log(event, getAttempt(slug, type));

const countFailure = (event: string) => (slug?: Slug, type?: Type, reason?: unknown) =>
  Analytics.log(event, { ...getAttempt(slug, type), reason });

const CREATION = {
  started: () => Analytics.log(EVENTS.CONNECTIVITY_STARTED),
  finished: count(EVENTS.CONNECTIVITY_FINISHED),
  failed: countFailure(EVENTS.CONNECTIVITY_FAILED),
};

const UPDATE = {
  started: count(EVENTS.CONNECTIVITY_UPDATE_STARTED),
  success: count(EVENTS.CONNECTIVITY_UPDATE_SUCCESS),
  failed: countFailure(EVENTS.CONNECTIVITY_UPDATE_FAILED),
};

const isUpdate = (flow: ConnectionFlow) =>
  flow === ConnectionFlow.RENEW || flow === ConnectionFlow.MANUAL_UPDATE;

/** Reports the steps of imports and connections to analytics. */
export const ConnectivityTracker = {
  ...CREATION,
  UPDATE,
  sourceSelected: (slug: Slug, location?: string) =>
    Analytics.log(EVENTS.CONNECTIVITY_SOURCE_SELECTED, { source: getSource(slug), location }),
  typeSelected: count(EVENTS.CONNECTIVITY_TYPE_SELECTED),
  cancelled: count(EVENTS.CONNECTIVITY_CANCELLED),

  startedByFlow: (flow: ConnectionFlow, slug?: Slug, type?: Type) =>
    isUpdate(flow) ? UPDATE.started(slug, type) : CREATION.started(),
  finishedByFlow: (flow: ConnectionFlow, slug?: Slug, type?: Type) =>
    isUpdate(flow) ? UPDATE.success(slug, type) : CREATION.finished(slug, type),
  failedByFlow: (flow: ConnectionFlow, slug?: Slug, reason?: unknown, type?: Type) =>
    (isUpdate(flow) ? UPDATE : CREATION).failed(slug, type, reason),
};
