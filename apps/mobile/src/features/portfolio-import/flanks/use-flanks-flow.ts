import { type FlanksPayload, usePortfolioImportContext } from '@korvane/connections';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';

const { stack, FLANKS_OAUTH_WEBVIEW } = ROUTE.PORTFOLIO_IMPORT;

/** Begins a connection through Flanks, or the renewal of one. */
export const useFlanksFlow = (payload: FlanksPayload) => {
  const { isOnboarding } = usePortfolioImportContext();
  return () => navigate(stack, { isOnboarding, screen: FLANKS_OAUTH_WEBVIEW, params: { payload } });
};
