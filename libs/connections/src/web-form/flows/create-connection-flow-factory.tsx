import { ConnectionFlow } from '@korvane/gql';
import { handleGetSafeDefault, Logger } from '@korvane/utils';
import { type ComponentType, memo } from 'react';
import type { FlowProps } from './flow';

type Options = {
  /** Used for the component's display name. */
  name: string;
  CreateComponent: ComponentType<FlowProps>;
  RenewComponent: ComponentType<FlowProps>;
  ReattachComponent: ComponentType<FlowProps>;
};

/** Creates a component that shows the right flow. Each flow gets only the props that it needs. */
export const createConnectionFlowFactory = ({
  name,
  CreateComponent,
  RenewComponent,
  ReattachComponent,
}: Options) =>
  Object.assign(
    memo(({ connectionId, dashboardUuid, ...props }: FlowProps) => {
      const { flow } = props;
      if (flow === ConnectionFlow.CREATE) return <CreateComponent {...props} />;
      if (flow === ConnectionFlow.RENEW && connectionId) {
        return <RenewComponent {...props} connectionId={connectionId} />;
      }
      if (flow === ConnectionFlow.REATTACH && dashboardUuid) {
        return <ReattachComponent {...props} dashboardUuid={dashboardUuid} />;
      }
      return handleGetSafeDefault({
        switchValue: `flow:${flow};connectionId:${connectionId};dashboardUuid:${dashboardUuid}`,
        safeDefault: null,
        logger: Logger,
        contextDescription: 'Api Connection Flow',
      });
    }),
    { displayName: `${name}ConnectionFlowFactory` },
  );
