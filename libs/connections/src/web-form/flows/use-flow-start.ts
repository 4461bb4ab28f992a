import { ConnectionFlow } from '@korvane/gql';
import { useEffect, useEffectEvent } from 'react';
import type { FlowAnalytics } from '../analytics';

/** Reports the start of a flow to analytics. */
export const useFlowStart = (flow: ConnectionFlow, analytics: FlowAnalytics) => {
  const tell = useEffectEvent(() => analytics.started(flow === ConnectionFlow.RENEW));
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each new flow.
  useEffect(() => tell(), [flow]);
};
