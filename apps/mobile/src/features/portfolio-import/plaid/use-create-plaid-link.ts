import {
  ConnectivityTracker,
  PLAID_FLOW_MAP,
  usePlaidController,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionType, FeatureType, PlaidConnectionFlow } from '@korvane/gql';
import { APPLICATION_ID, IS_ANDROID, IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { BANK_RETURN } from '../../../links/deep-links';
import { useNavigation } from '../../../navigation/use-navigation';
import { WEB_APP_URL } from '../../../utils/config';
import {
  useCreationFlowCompletion,
  useOnRenewCompleteFlow,
} from '../completion/use-flow-completion';
import { useAnimatedOverlay } from '../use-animated-overlay';
import { openPlaidLink } from './plaid-link';

type Options = { slug: string; flow: PlaidConnectionFlow; connectionId?: number };

/** Returns a function that connects an account through Plaid or renews the connection. */
const useCreatePlaidLinkWithLoader = ({
  slug,
  flow,
  connectionId,
  setLoading,
}: Options & { setLoading: (isLoading: boolean) => void }) => {
  const { t } = useTranslation();
  const { ifStillHere, isFocused } = useNavigation();
  const { isOnboarding } = usePortfolioImportContext();
  const create = useCreationFlowCompletion({ isOnboarding });
  const renew = useOnRenewCompleteFlow({ connectionId, connectionType: ConnectionType.PLAID });
  const completions = {
    [PlaidConnectionFlow.CREATE]: create,
    [PlaidConnectionFlow.RENEW]: renew,
    [PlaidConnectionFlow.REATTACH]: async () => {},
  };
  const controller = usePlaidController({
    slug,
    flow,
    connectionId,
    onFlowComplete: completions[flow],
    ...getOsParams(),
  });

  const connect = async () => {
    // Plaid's pages would cover the screen that the user has opened since.
    const publicToken = await ifStillHere(openPlaidLink)(await controller.createLink());
    if (publicToken) await controller.onSuccess(publicToken);
    else controller.onCancel();
  };
  const start = async () => {
    setLoading(true);
    try {
      await connect();
    } catch (error) {
      Logger.error(error);
      if (isFocused()) Toast.error({ text: t('portfolio_import:import_via_plaid_create_error') });
      ConnectivityTracker.failedByFlow(PLAID_FLOW_MAP[flow], slug, error, FeatureType.PLAID);
    }
    setLoading(false);
  };
  return { start };
};

/** Returns an overlay for the caller to render, which covers the screen while loading. */
export const useCreatePlaidLinkWithOverlay = (options: Options) => {
  const { overlay, setLoading } = useAnimatedOverlay();
  return { ...useCreatePlaidLinkWithLoader({ ...options, setLoading }), overlay };
};

/** Returns a flag instead, for buttons with their own loading state. */
export const useCreatePlaidLinkWithProcessing = (options: Options) => {
  const [processing, setLoading] = useState(false);
  return { ...useCreatePlaidLinkWithLoader({ ...options, setLoading }), processing };
};

/** Tells Plaid how the bank's page can return to the application. */
const getOsParams = () => {
  // With an address, Plaid would replace the application by the bank's page instead of opening that
  // in a new window, and the answer would be lost.
  if (IS_WEB) return {};
  return IS_ANDROID
    ? { androidPackageName: APPLICATION_ID }
    : { redirectUri: WEB_APP_URL + BANK_RETURN };
};
