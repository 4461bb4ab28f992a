import { type ConnectionCreateInput, ConnectionType } from '@korvane/gql';
import { getErrorStatusCode, getGraphQLErrorField, getGraphQlNativeErrors } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useState } from 'react';
import { FlowCancelledError } from '../connections/flow-cancelled';
import { type BaseFlowOptions, reportFailure, useBaseFlow } from '../connections/use-base-flow';
import { CREATE_BINANCE_CONNECTION, CREATE_COINBASE_CONNECTION } from './documents';

type FlowOptions = { onComplete?: () => unknown; options?: BaseFlowOptions };
type Keys = { api_key: string; api_secret: string };

const INVALID_KEYS = 400;
const EXISTS = 'Connection already exists.';

/** The person gives a key that may only read. */
export const useBinanceFlow = ({ onComplete, options }: FlowOptions = {}) => {
  const [t] = useTranslation(['portfolio_import']);
  const { processing, createConnection } = useBaseFlow(
    { ...options, mutation: CREATE_BINANCE_CONNECTION, connection_type: ConnectionType.BINANCE },
    onComplete,
    (error) => {
      if (getErrorStatusCode(getGraphQlNativeErrors(error)) !== INVALID_KEYS) reportFailure(error);
      else Toast.error({ text: t('portfolio_import:api_keys_invalid') });
    },
  );
  const start = ({ api_key, api_secret }: Keys) =>
    createConnection({ payload: { api_key, api_secret } });
  return { start, processing };
};

type CoinbaseOptions = FlowOptions & {
  /** Leads through the exchange's own consent; it ends with `FlowCancelledError` for a no. */
  authorize: () => Promise<ConnectionCreateInput>;
  onFail?: () => void;
};

export const useCoinbaseFlow = ({ authorize, onComplete, onFail, options }: CoinbaseOptions) => {
  const [t] = useTranslation(['portfolio_import']);
  const [isAuthorizing, setIsAuthorizing] = useState(false);

  const fail = (error: unknown) => {
    if (getGraphQLErrorField(getGraphQlNativeErrors(error), 'detail') === EXISTS) {
      Toast.error({ text: t('portfolio_import:finapi_error_ENTITY_EXISTS') });
    } else if (!(error instanceof FlowCancelledError)) {
      reportFailure(error);
    }
    onFail?.();
  };
  const { processing, createConnection } = useBaseFlow(
    { ...options, mutation: CREATE_COINBASE_CONNECTION, connection_type: ConnectionType.COINBASE },
    onComplete,
    fail,
  );

  const start = async () => {
    setIsAuthorizing(true);
    try {
      const { access_token, expires_in, refresh_token } = await authorize();
      await createConnection({ payload: { access_token, expires_in, refresh_token } });
    } catch (error) {
      fail(error);
    } finally {
      setIsAuthorizing(false);
    }
  };
  return { start, processing: isAuthorizing || processing };
};
