import { type ComponentType, memo } from 'react';
import type { FlowOptions, FlowProps, StepProps } from './flow';
import { useFlowStart } from './use-flow-start';

type Options<Result> = FlowOptions<[Result]> & { StepComponent: ComponentType<StepProps<Result>> };

/** Creates a flow with a single form. */
export const createSingleStepFlow = <Result,>({
  name,
  StepComponent,
  useOnFlowFinish,
  useOnFlowCancel,
  analytics,
}: Options<Result>) =>
  Object.assign(
    memo((props: FlowProps) => {
      const finish = useOnFlowFinish(props.redirectUrl);
      const cancel = useOnFlowCancel(props.abortUrl);
      useFlowStart(props.flow, analytics);
      return (
        <StepComponent
          {...props}
          onCancel={() => {
            analytics.canceled();
            cancel();
          }}
          onSuccess={(result) => {
            analytics.completed();
            finish(result);
          }}
        />
      );
    }),
    { displayName: `${name}SingleStepFlow` },
  );
