import {
  FlanksConnectionFlow,
  getBics,
  getOverview,
  type ImportFeature,
  ImportFileFormat,
  isSlugWebFormCompatible,
  usePortfolioImportContext,
} from '@korvane/connections';
import {
  ConnectionFlow,
  FeatureType,
  type OptionCategory,
  PlaidConnectionFlow,
} from '@korvane/gql';
import { Analytics } from '@korvane/utils';
import { optionCategoryToTransactionFormCategory } from '../../../components/transactions/form-categories';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useBicSelection } from '../bank/use-bic-selection';
import { useFlanksFlow } from '../flanks/use-flanks-flow';
import { useCreatePlaidLinkWithOverlay } from '../plaid/use-create-plaid-link';

type Source = {
  slug: string;
  name?: string;
  category?: OptionCategory | null;
  features: readonly ImportFeature[];
};

const { FILE, SAFETY_DISCLAIMER, WEB_FORM_API_CONNECTION_FORM } = ROUTE.PORTFOLIO_IMPORT;
const { CONNECT_CSV, CONNECT_PDF, CONNECT_TRANSACTIONS } = Analytics.EVENTS;

/**
 * Returns the handler of each import option, and the sheets that the screen has to render for them.
 */
export const useImportSteps = ({ slug, name, category, features }: Source) => {
  const { navigate } = useNavigation();
  const { isOnboarding } = usePortfolioImportContext();
  const flanks = useFlanksFlow({ slug, flow: FlanksConnectionFlow.CREATE });
  const plaid = useCreatePlaidLinkWithOverlay({ slug, flow: PlaidConnectionFlow.CREATE });

  const explain = (type: FeatureType, id?: number) =>
    navigate(SAFETY_DISCLAIMER, { id, type, overview: getOverview(features), name });
  const bank = useBicSelection(getBics(features), (id) => explain(FeatureType.OPENBANKING, id));

  const importFile = (event: string, format: ImportFileFormat) => () => {
    Analytics.log(event);
    navigate(FILE, { slug, name, format });
  };
  const connect = () =>
    isSlugWebFormCompatible(slug)
      ? navigate(WEB_FORM_API_CONNECTION_FORM, { flow: ConnectionFlow.CREATE, slug })
      : explain(FeatureType.API);
  const enterByHand = () => {
    Analytics.log(CONNECT_TRANSACTIONS);
    const defaultActiveTab = optionCategoryToTransactionFormCategory(category);
    openTransactionForm(null, { slug, name, isOnboarding, defaultActiveTab });
  };

  const steps: Record<FeatureType, () => void> = {
    [FeatureType.OPENBANKING]: bank.toOpenBankingFlow,
    [FeatureType.WALLET]: () => explain(FeatureType.WALLET),
    [FeatureType.API]: connect,
    [FeatureType.PDF]: importFile(CONNECT_PDF, ImportFileFormat.PDF),
    [FeatureType.CSV]: importFile(CONNECT_CSV, ImportFileFormat.CSV),
    [FeatureType.MANUAL]: enterByHand,
    [FeatureType.PLAID]: plaid.start,
    [FeatureType.FLANKS]: flanks,
  };
  return { steps, bicSelection: bank.bicSelectionNode, overlay: plaid.overlay };
};
