import {
  type Bic,
  ConnectivityTracker,
  CustomSlug,
  ImportFileFormat,
  type ListedFeature,
} from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { Analytics } from '@korvane/utils';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';

const { stack, REVIEW, ALTERNATIVE_OPTIONS, FILE } = ROUTE.PORTFOLIO_IMPORT;
const { EVENTS } = Analytics;

type Options = { isOnboarding?: boolean };

/** The chosen source. Creating a portfolio by hand has no payload. */
export type ImportChoice = {
  slug: string;
  features?: readonly ListedFeature[];
  payload?: {
    bics: readonly Bic[];
    name: string;
    features: readonly ListedFeature[];
  };
};

/** Where the source was chosen, for analytics. */
export const ImportLocation = { TAB: 'TAB', SEARCH: 'SEARCH' } as const;
export type ImportLocation = (typeof ImportLocation)[keyof typeof ImportLocation];

/** Returns a function that opens the import options of a source. */
export const usePortfolioImportSelection =
  ({ isOnboarding = false }: Options) =>
  ({ slug, payload }: ImportChoice) =>
    navigate(stack, { isOnboarding, screen: REVIEW, params: { slug, name: payload?.name } });

/** Returns a handler for each import option that needs no bank or broker. */
export const useCustomOptionHandlers = ({ isOnboarding = false }: Options) => {
  const importFile = (event: string, format: ImportFileFormat) => () => {
    Analytics.log(event);
    navigate(stack, { isOnboarding, screen: FILE, params: { slug: CustomSlug.KORVANE, format } });
  };
  const handlers: Partial<Record<FeatureType, () => void>> = {
    [FeatureType.MANUAL]() {
      Analytics.log(EVENTS.CONNECT_ALTERNATIVE_OPTION_MANUAL);
      openTransactionForm(null, { slug: CustomSlug.CUSTOM_PORTFOLIO, isOnboarding });
    },
    [FeatureType.CSV]: importFile(EVENTS.CONNECT_ALTERNATIVE_OPTION_CSV, ImportFileFormat.CSV),
    [FeatureType.PDF]: importFile(EVENTS.CONNECT_ALTERNATIVE_OPTION_PDF, ImportFileFormat.PDF),
  };
  return handlers;
};

/** Returns a function that starts the only import option without a bank, or lists them all. */
export const useCustomPortfolioSelection = ({ isOnboarding = false }: Options) => {
  const handlers = useCustomOptionHandlers({ isOnboarding });
  return (features: readonly ListedFeature[]) => {
    ConnectivityTracker.sourceSelected(CustomSlug.CUSTOM_PORTFOLIO, ImportLocation.TAB);
    const [only, ...others] = features;
    if (only && others.length === 0) return handlers[only.type]?.();
    navigate(stack, { isOnboarding, screen: ALTERNATIVE_OPTIONS, params: { isOnboarding } });
  };
};
