/*
 * Creates a connection with a single mutation and reports how it went. `createConnection` runs the
 * mutation first. A failure goes to `onFail` or the common handler, a success to `onComplete` and
 * the analytics. Other hooks share the failure helpers, so their messages agree.
 */
import { ConnectionType, FeatureType } from '@korvane/gql';
import {
  getGraphQLErrorField,
  getGraphQlNativeErrors,
  isAnswerMissing,
  type OperationVariables,
  type TypedDocumentNode,
  useQueryClient,
} from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { lookForConnected } from './look-for-connected';

type Answer = { connection: { id: number } | null };

export type BaseFlowOptions = {
  /** The provider for analytics events. Without it, they contain the connection type. */
  slug?: string | null;
};

type Config<Variables extends OperationVariables> = BaseFlowOptions & {
  mutation: TypedDocumentNode<Answer, Variables>;
  connection_type?: ConnectionType;
};

/**
 * Names for analytics, which differ from the enum's key for `OPENBANKING`. The `Record` type makes
 * the compiler demand an entry for a new connection type.
 */
const REPORTED_TYPES: Record<ConnectionType, string> = {
  [ConnectionType.COINBASE]: 'COINBASE',
  [ConnectionType.WALLET]: 'WALLET',
  [ConnectionType.PLAID]: 'PLAID',
  [ConnectionType.BINANCE]: 'BINANCE',
  [ConnectionType.OPENBANKING]: 'OPEN_BANKING',
  [ConnectionType.TRADE_REPUBLIC_SCRAPER]: 'TRADE_REPUBLIC_SCRAPER',
  [ConnectionType.BITPANDA]: 'BITPANDA',
  [ConnectionType.SCALABLE_SCRAPER]: 'SCALABLE_SCRAPER',
  [ConnectionType.FLANKS]: 'FLANKS',
};

export const reportFailure = (error: unknown) => {
  Logger.error(error);
  Toast.error();
};

/**
 * Compared with the whole `detail` of the server's error, so a change in its wording would make
 * this case an ordinary failure.
 */
const EXISTS = 'Connection already exists.';

/** Whether the account is already connected to a portfolio. */
export const isConnectedAlready = (error: unknown) =>
  getGraphQLErrorField(getGraphQlNativeErrors(error), 'detail') === EXISTS;

/**
 * Returns a function that shows why an account couldn't be connected. It also reloads the list of
 * portfolios if the account may be connected nevertheless.
 */
export const useCreationFailure = () => {
  const queryClient = useQueryClient();
  const { t } = useTranslation();
  return (error: unknown) => {
    // The reload covers two cases: no answer arrived, or the account exists. Only the second has
    // its own text, while a missing answer goes on to the general message.
    if (isAnswerMissing(error) || isConnectedAlready(error)) lookForConnected(queryClient);
    if (!isConnectedAlready(error)) return reportFailure(error);
    Toast.error({ text: t('portfolio_import:finapi_error_ENTITY_EXISTS') });
  };
};

/**
 * Creates a connection in one step. After a success, `processing` stays true until `onComplete` has
 * ended, which leaves the screen.
 */
export const useBaseFlow = <Variables extends OperationVariables>(
  { mutation, connection_type, slug }: Config<Variables>,
  onComplete?: () => unknown,
  onFail?: (error: unknown) => void,
) => {
  const reportCreationFailure = useCreationFailure();
  const queryClient = useQueryClient();
  const [processing, setProcessing] = useState(false);
  // With `||`, an empty slug also gives way to the connection type.
  const source = slug || connection_type;

  // As an async function it turns an exception thrown directly by `onComplete` into a rejection,
  // which the `catch` below can handle.
  const complete = async () => onComplete?.();

  const create = async (variables: Variables) => {
    const { data } = await queryClient.mutate<Answer, OperationVariables>(mutation, { variables });
    // An answer without a connection takes the same path as a failed request.
    if (!data?.connection) throw new Error('No connection was created.');
  };

  const createConnection = async (variables: Variables) => {
    Toast.hideError();
    setProcessing(true);
    try {
      await create(variables);
    } catch (error) {
      setProcessing(false);
      ConnectivityTracker.failed(source, FeatureType.API, error);
      // `onFail` replaces the common handler entirely, including its message and the reload of the
      // portfolios.
      (onFail ?? reportCreationFailure)(error);
      return;
    }
    if (!connection_type) return;
    // Not awaited, so the success is logged while `onComplete` may still run. If that fails, the
    // error is shown, but the connection still counts as created.
    complete()
      .catch(reportFailure)
      .finally(() => setProcessing(false));
    Analytics.log(Analytics.EVENTS.PORTFOLIO_CONNECTED, {
      connection_type: REPORTED_TYPES[connection_type],
      renewal: false,
      existing: false,
    });
    ConnectivityTracker.finished(source, FeatureType.API);
  };

  return { processing, createConnection };
};
