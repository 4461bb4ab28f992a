import { type FlanksPayload, usePortfolioImportContext } from '@korvane/connections';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';

const { stack, FLANKS_OAUTH_WEBVIEW } = ROUTE.PORTFOLIO_IMPORT;

/** Returns a function that connects a broker through Flanks, or renews the connection. */
export const useFlanksFlow = (payload: FlanksPayload) => {
  const { isOnboarding } = usePortfolioImportContext();
  return () => navigate(stack, { isOnboarding, screen: FLANKS_OAUTH_WEBVIEW, params: { payload } });
};
