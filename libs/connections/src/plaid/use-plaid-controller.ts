import { ConnectionFlow, FeatureType, PlaidConnectionFlow } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { clearNullishFields, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { useCreationFailure } from '../connections/use-base-flow';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { CREATE_LINK_TOKEN, CREATE_PLAID_CONNECTION } from './documents';

export const PLAID_FLOW_MAP: Readonly<Record<PlaidConnectionFlow, ConnectionFlow>> = {
  [PlaidConnectionFlow.CREATE]: ConnectionFlow.CREATE,
  [PlaidConnectionFlow.RENEW]: ConnectionFlow.RENEW,
  [PlaidConnectionFlow.REATTACH]: ConnectionFlow.REATTACH,
};

type Options = {
  slug: string;
  flow: PlaidConnectionFlow;
  /** Identifies the application for Plaid's page. Only one of the two is needed. */
  androidPackageName?: string;
  redirectUri?: string;
  /** The connection that is renewed. */
  connectionId?: number;
  onFlowComplete: () => Promise<void>;
};

/** The API requests before and after Plaid's page. */
export const usePlaidController = ({
  slug,
  flow,
  androidPackageName,
  redirectUri,
  connectionId,
  onFlowComplete,
}: Options) => {
  const queryClient = useQueryClient();
  const reportFailure = useCreationFailure();
  const [creating, setCreating] = useState(false);
  const [connecting, setConnecting] = useState(false);
  const generalFlow = PLAID_FLOW_MAP[flow];

  const createLink = () => {
    ConnectivityTracker.startedByFlow(generalFlow, slug, FeatureType.PLAID);
    return withBusy(setCreating, async () => {
      const payload = {
        flow,
        slug,
        ...clearNullishFields({
          redirect_uri: redirectUri,
          android_package_name: androidPackageName,
          connection_id: connectionId,
        }),
      };
      const { data } = await queryClient.mutate(CREATE_LINK_TOKEN, { variables: { payload } });
      if (!data?.createLinkToken) throw new Error('The API returned no link token.');
      return data.createLinkToken.token;
    });
  };

  const connect = async (publicToken: string) => {
    const payload = {
      public_token: publicToken,
      ...clearNullishFields({ connection_id: connectionId }),
    };
    try {
      await queryClient.mutate(CREATE_PLAID_CONNECTION, { variables: { payload } });
      ConnectivityTracker.finishedByFlow(generalFlow, slug, FeatureType.PLAID);
      await onFlowComplete();
    } catch (error) {
      ConnectivityTracker.failedByFlow(generalFlow, slug, error, FeatureType.PLAID);
      reportFailure(error);
    }
  };
  const onSuccess = (publicToken: string) => withBusy(setConnecting, () => connect(publicToken));

  const onCancel = () => ConnectivityTracker.cancelled(slug, FeatureType.PLAID);
  return { creating, connecting, createLink, onSuccess, onCancel };
};
