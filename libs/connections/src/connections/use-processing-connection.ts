/*
 * Follows a connection until its data are ready. Polling then calls `finish`, which reloads the
 * portfolio, shows the toast and tells the caller, in this order. A lasting error is shown
 * instead, and the data are reloaded without a message of success.
 */
import { ConnectionFlow, type ConnectionOverviewFragment } from '@korvane/gql';
import {
  DashboardFields,
  GET_DASHBOARDS,
  select,
  useDashboard,
  useDashboardRefetch,
  useReloadDashboard,
} from '@korvane/portfolio';
import { lookUp, useQueryClient } from '@korvane/query';
import { type TextKey, useTranslation } from '@korvane/translations';
import { useDispatch } from 'react-redux';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { showSuccess } from './show-success';
import { reportFailure } from './use-base-flow';
import { useStartConnectionPolling } from './use-connection-polling';

type Options = {
  connection: ConnectionOverviewFragment;
  /** The portfolio of the connection. */
  uuid: string;
  onToastPress?: () => void;
  onSuccess?: (uuid: string) => void;
};

/**
 * The `Record` type demands a text for each flow, so a new flow doesn't compile without one.
 */
export const FLOW_TYPE_SUCCESS_MESSAGES: Readonly<Record<ConnectionFlow, TextKey>> = {
  [ConnectionFlow.CREATE]: 'portfolio_import:importing_portfolio_description_success',
  [ConnectionFlow.RENEW]: 'portfolio_import:connection_update_success',
  [ConnectionFlow.REATTACH]: 'portfolio_import:connection_reattach_success',
  [ConnectionFlow.MANUAL_UPDATE]: 'portfolio_import:connection_manual_update_success',
};

/** Waits until a connection has its first data, then reloads its portfolio and shows a toast. */
export const useProcessingConnection = (options: Options) => {
  const { connection, uuid, onToastPress, onSuccess } = options;
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const dispatch = useDispatch();
  const { refetchDashboard } = useDashboardRefetch();
  // A connection without a recorded flow counts as newly created.
  const flow = connection.extra?.last_flow ?? ConnectionFlow.CREATE;
  const isRenew = flow === ConnectionFlow.RENEW;

  const reload = useReloadDashboard(uuid);
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);

  // The requests run together, and one rejection rejects the whole. For a loaded portfolio the
  // second entry is `false`, which `Promise.all` accepts as a plain value.
  const refresh = () =>
    Promise.all([
      refetchDashboard(uuid),
      // `refetchDashboard` skips portfolios that were never loaded, and their screen waits for this
      // moment.
      !isLoaded && reload(),
      queryClient.query(GET_DASHBOARDS, lookUp()),
    ]);

  // Must reject if the reload fails, because after a temporary error polling goes on and calls
  // this again. The toast, the event and `onSuccess` come after the reload, so a failed reload
  // doesn't lead to duplicates of them.
  const finish = async () => {
    await refresh();
    showSuccess(flow, {
      text: t(FLOW_TYPE_SUCCESS_MESSAGES[flow]),
      onPress: () => {
        dispatch(select(uuid));
        onToastPress?.();
      },
    });
    if (isRenew) ConnectivityTracker.UPDATE.success(connection.slug);
    onSuccess?.(uuid);
  };

  // The last argument runs only for lasting errors, when polling has ended.
  const processing = useStartConnectionPolling(connection, finish, (error) => {
    reportFailure(error);
    // Shows the state that the server knows.
    refresh().catch(() => {});
  });
  return { processing, isRenew };
};
