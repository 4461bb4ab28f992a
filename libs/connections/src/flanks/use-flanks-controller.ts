import { FeatureType } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { withBusy } from '@korvane/utils';
import { useState } from 'react';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { withFlowParams } from './callback';
import { CREATE_FLANKS_CONNECTION, CREATE_FLANKS_WEBFORM } from './documents';
import { FLANKS_FLOW_MAP, FlanksConnectionFlow, type FlanksPayload } from './flow';

/** Reports the results of connections through Flanks to analytics. */
export const useFlanksLogger = ({ slug, flow }: FlanksPayload) => {
  const generalFlow = FLANKS_FLOW_MAP[flow];
  return {
    logSuccess: () => ConnectivityTracker.finishedByFlow(generalFlow, slug, FeatureType.FLANKS),
    logError: (error: unknown) =>
      ConnectivityTracker.failedByFlow(generalFlow, slug, error, FeatureType.FLANKS),
    logCancel: () => ConnectivityTracker.cancelled(slug, FeatureType.FLANKS),
  };
};

/** The API requests before and after the page of Flanks. */
export const useFlanksController = (payload: FlanksPayload) => {
  const queryClient = useQueryClient();
  const { logError } = useFlanksLogger(payload);
  const [creating, setCreating] = useState(false);
  const [connecting, setConnecting] = useState(false);

  const fail = (error: unknown) => {
    logError(error);
    throw error;
  };

  const requestLink = async () => {
    const variables = { payload: getWebformPayload(payload) };
    const { data } = await queryClient.mutate(CREATE_FLANKS_WEBFORM, { variables });
    const link = data?.createFlanksWebform?.link;
    if (!link) throw new Error(`Failed to create a link, received: ${link}`);
    return withFlowParams(link);
  };
  const createLink = () => {
    const { slug, flow } = payload;
    ConnectivityTracker.startedByFlow(FLANKS_FLOW_MAP[flow], slug, FeatureType.FLANKS);
    return withBusy(setCreating, () => requestLink().catch(fail));
  };

  const connect = async (code: string) => {
    const variables = { payload: { code } };
    await withBusy(setConnecting, () =>
      queryClient.mutate(CREATE_FLANKS_CONNECTION, { variables }).catch(fail),
    );
  };

  return { creating, connecting, createLink, connect };
};

const getWebformPayload = ({ flow, slug, connectionId, dashboardUuid }: FlanksPayload) =>
  flow === FlanksConnectionFlow.RENEW
    ? { connection_id: connectionId, dashboard_uuid: dashboardUuid }
    : { slug };
