import { ConnectionFlow } from '@korvane/gql';

export const FlanksConnectionFlow = { CREATE: 'create', RENEW: 'renew' } as const;
export type FlanksConnectionFlow = (typeof FlanksConnectionFlow)[keyof typeof FlanksConnectionFlow];

export const FLANKS_FLOW_MAP: Readonly<Record<FlanksConnectionFlow, ConnectionFlow>> = {
  [FlanksConnectionFlow.CREATE]: ConnectionFlow.CREATE,
  [FlanksConnectionFlow.RENEW]: ConnectionFlow.RENEW,
};

/** The account that is connected or renewed. */
export type FlanksPayload = {
  slug: string;
  flow: FlanksConnectionFlow;
  connectionId?: number;
  dashboardUuid?: string;
};
