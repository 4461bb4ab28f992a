import { ConnectionFlow } from '@korvane/gql';
import { useEffect, useEffectEvent } from 'react';
import type { FlowAnalytics } from '../analytics';

/** Tells that a flow is shown, and whether it renews a connection. */
export const useFlowStart = (flow: ConnectionFlow, analytics: FlowAnalytics) => {
  const tell = useEffectEvent(() => analytics.started(flow === ConnectionFlow.RENEW));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another flow is another start.
  useEffect(() => tell(), [flow]);
};
