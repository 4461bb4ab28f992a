import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ApiConnectionWebView } from './ApiConnectionWebView';
import type { Target } from './attempts';
import {
  ABORT_URL,
  getWebFormApiConnectionUrl,
  REDIRECT_URL,
  useWebFormOrigin,
} from './page-address';
import { useAttempt } from './use-attempt';
import { withOpenbankingContext } from './with-openbanking-context';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.WEB_FORM_API_CONNECTION_FORM]: Target;
  }
}

/** Connects a broker through a web form of Korvane. */
const WebFormApiConnection = ({ slug, flow, connectionId, portfolioUUID }: Target) => {
  const origin = useWebFormOrigin();
  const { uuid, complete } = useAttempt({ slug, flow, connectionId, portfolioUUID });
  useConnectivityCancelled(slug, FeatureType.OPENBANKING, flow !== ConnectionFlow.CREATE);

  const query = { uuid, broker: slug, redirectUrl: REDIRECT_URL, abortUrl: ABORT_URL };
  return (
    <ApiConnectionWebView
      onComplete={complete}
      uri={uuid && getWebFormApiConnectionUrl(origin, query)}
      uuid={uuid}
    />
  );
};

export const WebFormApiConnectionScreen = makeScreen(withOpenbankingContext(WebFormApiConnection), {
  isWebPage: true,
});
