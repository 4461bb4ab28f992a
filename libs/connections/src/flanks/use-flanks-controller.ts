import { FeatureType } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useState } from 'react';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { withFlowParams } from './callback';
import { CREATE_FLANKS_CONNECTION, CREATE_FLANKS_WEBFORM } from './documents';
import { FLANKS_FLOW_MAP, FlanksConnectionFlow, type FlanksPayload } from './flow';

/** Counts how connections through Flanks end. */
export const useFlanksLogger = ({ slug, flow }: FlanksPayload) => {
  const generalFlow = FLANKS_FLOW_MAP[flow];
  return {
    logSuccess: () => ConnectivityTracker.finishedByFlow(generalFlow, slug, FeatureType.FLANKS),
    logError: (error: unknown) =>
      ConnectivityTracker.failedByFlow(generalFlow, slug, error, FeatureType.FLANKS),
    logCancel: () => ConnectivityTracker.cancelled(slug, FeatureType.FLANKS),
  };
};

/** What the API does for a connection through Flanks, before and after the page of Flanks. */
export const useFlanksController = (payload: FlanksPayload) => {
  const queryClient = useQueryClient();
  const { logError } = useFlanksLogger(payload);
  const [creating, setCreating] = useState(false);
  const [connecting, setConnecting] = useState(false);

  const createLink = async () => {
    const { slug, flow } = payload;
    ConnectivityTracker.startedByFlow(FLANKS_FLOW_MAP[flow], slug, FeatureType.FLANKS);
    setCreating(true);
    try {
      const variables = { payload: getWebformPayload(payload) };
      const { data } = await queryClient.mutate(CREATE_FLANKS_WEBFORM, { variables });
      const link = data?.createFlanksWebform?.link;
      if (!link) throw new Error(`Failed to create a link, received: ${link}`);
      return withFlowParams(link);
    } catch (error) {
      logError(error);
      throw error;
    } finally {
      setCreating(false);
    }
  };

  const connect = async (code: string) => {
    setConnecting(true);
    try {
      await queryClient.mutate(CREATE_FLANKS_CONNECTION, { variables: { payload: { code } } });
    } catch (error) {
      logError(error);
      throw error;
    } finally {
      setConnecting(false);
    }
  };

  return { creating, connecting, createLink, connect };
};

const getWebformPayload = ({ flow, slug, connectionId, dashboardUuid }: FlanksPayload) =>
  flow === FlanksConnectionFlow.RENEW
    ? { connection_id: connectionId, dashboard_uuid: dashboardUuid }
    : { slug };
