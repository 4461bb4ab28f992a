/*
 * Offers two ways to refresh an existing connection. For open banking, one hook obtains the
 * address of the bank's page and hands it to `onSuccess`. The other asks for new data directly.
 * Both report through callbacks, catch failed requests and return a flag for the running one.
 */
import { type ConnectionOverviewFragment, type ConnectionType, FeatureType } from '@korvane/gql';
import { GET_DASHBOARDS } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { UPDATE_CONNECTION } from './documents';
import { UPDATE_OPENBANKING_CONNECTION } from './open-banking-documents';

type Form = { connection: { location: string; token: string } };
type Renewal = {
  /** The address that the bank's page opens at its end. */
  redirectURL: string;
  onSuccess?: (form: Form) => void;
  onError?: (error: unknown) => void;
};

/** Requests the bank's page on which the user authorises a connection again. */
export const useUpdateOpenBanking = (
  connection: Pick<ConnectionOverviewFragment, 'id' | 'slug'> | null,
) => {
  const queryClient = useQueryClient();
  const [processing, setProcessing] = useState(false);

  // Resolves only with a complete form, so `onSuccess` needn't check for missing parts. These
  // throw and take the path of a failed request.
  const requestForm = async (id: number, redirect_url: string): Promise<Form> => {
    const variables = { payload: { connection: id, redirect_url } };
    const { data } = await queryClient.mutate(UPDATE_OPENBANKING_CONNECTION, { variables });
    if (!data?.connection) {
      throw new Error(`Update connection mutation failed. connection: ${id}`);
    }
    const { location, token } = data.connection;
    if (!location || !token) {
      throw new Error(
        `Update connection mutation responsed without location or token. connection: ${id}`,
      );
    }
    return { connection: { location, token } };
  };

  const updateConnection = async ({ redirectURL, onSuccess, onError }: Renewal) => {
    // Without a connection neither callback is called.
    if (!connection) return Logger.error('Connection can not be null');
    const { id, slug } = connection;
    // `onSuccess` runs inside this promise, so an exception from it ends in `fail` as well, and
    // `onError` may follow `onSuccess`.
    const renew = async () => onSuccess?.(await requestForm(id, redirectURL));
    const fail = (error: unknown) => {
      Logger.error(error);
      // Not awaited, so `onError` doesn't wait for the list. A failed reload is only logged.
      queryClient.refetchQueries([GET_DASHBOARDS]).catch(Logger.error);
      onError?.(error);
      ConnectivityTracker.UPDATE.failed(slug, FeatureType.OPENBANKING, error);
    };
    ConnectivityTracker.UPDATE.started(slug);
    // `fail` handles the rejection inside the busy phase, so a failed request doesn't reject
    // `updateConnection`.
    await withBusy(setProcessing, () => renew().catch(fail));
  };

  return { processing, updateConnection };
};

type Update = {
  connectionId: number;
  connectionType: ConnectionType;
  onSuccess?: () => void;
  onError?: (error: unknown) => void;
};

/** Returns a function that requests the newest data from the provider. */
export const useUpdatePortfolio = (update: Update) => {
  const { connectionId, connectionType, onSuccess, onError } = update;
  const queryClient = useQueryClient();
  const [isUpdating, setIsUpdating] = useState(false);

  // The result isn't read: a mutation that resolves counts as a success. An exception from
  // `onSuccess` reaches `onError`.
  const request = async () => {
    await queryClient.mutate(UPDATE_CONNECTION, {
      variables: { connection_id: connectionId, connection_type: connectionType },
    });
    onSuccess?.();
  };
  // Errors go to `onError` alone, so the caller decides whether to log or show them.
  const triggerUpdate = () =>
    withBusy(setIsUpdating, () => request().catch((error: unknown) => onError?.(error)));

  return { triggerUpdate, isUpdating };
};
