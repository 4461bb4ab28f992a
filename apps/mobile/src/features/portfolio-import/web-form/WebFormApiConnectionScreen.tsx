import { useCreateWebForm } from '@korvane/connections';
import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { Toast, useMountEffect } from '@korvane/utils';
import { useState } from 'react';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { ApiConnectionWebView } from './ApiConnectionWebView';
import {
  ABORT_URL,
  getWebFormApiConnectionUrl,
  REDIRECT_URL,
  useWebFormOrigin,
} from './page-address';
import { withOpenbankingContext } from './with-openbanking-context';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.WEB_FORM_API_CONNECTION_FORM]: Props;
  }
}

type Props = {
  /** The slug of the broker. */
  slug: string;
  flow: ConnectionFlow;
  /** The connection to renew. */
  connectionId?: number;
  /** The portfolio that gets the connection. */
  portfolioUUID?: string;
};

/** Connects a broker through a web form of Korvane. */
const WebFormApiConnection = ({ slug, flow, connectionId, portfolioUUID }: Props) => {
  const origin = useWebFormOrigin();
  const { ifStillHere, syntheticGoBack } = useNavigation();
  const [uuid, setUuid] = useState('');
  const { start } = useCreateWebForm({
    slug,
    flow,
    connectionId,
    portfolioUuid: portfolioUUID,
    cb: (webForm) => setUuid(webForm.uuid),
    onError: ifStillHere(() => {
      Toast.error();
      syntheticGoBack();
    }),
  });
  useMountEffect(() => {
    start();
  });
  useConnectivityCancelled(slug, FeatureType.OPENBANKING, flow !== ConnectionFlow.CREATE);

  const query = { uuid, broker: slug, redirectUrl: REDIRECT_URL, abortUrl: ABORT_URL };
  return (
    <ApiConnectionWebView uri={uuid && getWebFormApiConnectionUrl(origin, query)} uuid={uuid} />
  );
};

export const WebFormApiConnectionScreen = makeScreen(withOpenbankingContext(WebFormApiConnection), {
  isWebPage: true,
});
