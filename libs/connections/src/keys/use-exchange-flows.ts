import { type ConnectionCreateInput, ConnectionType } from '@korvane/gql';
import { getGraphQlNativeErrorStatusCode, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { FlowCancelledError } from '../connections/flow-cancelled';
import {
  type BaseFlowOptions,
  isConnectedAlready,
  useBaseFlow,
  useCreationFailure,
} from '../connections/use-base-flow';
import { CREATE_BINANCE_CONNECTION, CREATE_COINBASE_CONNECTION } from './documents';

type FlowOptions = { onComplete?: () => unknown; options?: BaseFlowOptions };
type Keys = { api_key: string; api_secret: string };

const INVALID_KEYS_STATUS = 400;

/** Connects a Binance account with an API key that has read access only. */
export const useBinanceFlow = ({ onComplete, options }: FlowOptions = {}) => {
  const { t } = useTranslation();
  const report = useCreationFailure();
  const { processing, createConnection } = useBaseFlow(
    { ...options, mutation: CREATE_BINANCE_CONNECTION, connection_type: ConnectionType.BINANCE },
    onComplete,
    (error) => {
      const isRefused = getGraphQlNativeErrorStatusCode(error) === INVALID_KEYS_STATUS;
      // Keys of a connected account are refused too, but they are valid.
      if (!isRefused || isConnectedAlready(error)) report(error);
      else Toast.error({ text: t('portfolio_import:api_keys_invalid') });
    },
  );
  const start = ({ api_key, api_secret }: Keys) =>
    createConnection({ payload: { api_key, api_secret } });
  return { start, processing };
};

type CoinbaseOptions = FlowOptions & {
  /**
   * Opens the consent page of the exchange. Rejects with `FlowCancelledError` when the user
   * cancels. Calls `onPause` when the user has left the page, but can still answer there.
   */
  authorize: (onPause: () => void) => Promise<ConnectionCreateInput>;
  onFail?: () => void;
};

export const useCoinbaseFlow = ({ authorize, onComplete, onFail, options }: CoinbaseOptions) => {
  const queryClient = useQueryClient();
  const report = useCreationFailure();
  const [isAuthorizing, setIsAuthorizing] = useState(false);

  const fail = (error: unknown) => {
    if (!(error instanceof FlowCancelledError)) report(error);
    onFail?.();
  };
  const { processing, createConnection } = useBaseFlow(
    { ...options, mutation: CREATE_COINBASE_CONNECTION, connection_type: ConnectionType.COINBASE },
    onComplete,
    fail,
  );

  const connect = async () => {
    // Another member may sign in before the page answers.
    const inSession = queryClient.bindToSession();
    const { access_token, expires_in, refresh_token } = await inSession(
      authorize(() => setIsAuthorizing(false)),
    );
    await createConnection({ payload: { access_token, expires_in, refresh_token } });
  };
  const start = () => withBusy(setIsAuthorizing, () => connect().catch(fail));
  return { start, processing: isAuthorizing || processing };
};
