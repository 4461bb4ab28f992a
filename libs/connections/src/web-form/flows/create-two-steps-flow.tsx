import { type ComponentType, memo, useState } from 'react';
import type { FlowOptions, FlowProps, SecondStepProps, StepProps } from './flow';
import { useFlowStart } from './use-flow-start';

/** The result of the first step: the final result, or data for the second step. */
export type FirstStepResult<First, Result> =
  { type: 'success'; payload: Result } | { type: '2fa'; payload: First };

type Options<First, Result, FirstResult> = FlowOptions<[First | undefined, Result]> & {
  FirstStep: ComponentType<StepProps<FirstResult>>;
  SecondStep: ComponentType<SecondStepProps<First, Result>>;
};

/** Creates a flow whose second step may not be needed. */
export const createOptionalTwoStepsFlow = <First, Result>({
  name,
  FirstStep,
  SecondStep,
  useOnFlowFinish,
  useOnFlowCancel,
  analytics,
}: Options<First, Result, FirstStepResult<First, Result>>) =>
  Object.assign(
    memo((props: FlowProps) => {
      const [firstStepResult, setFirstStepResult] = useState<First>();
      const finish = useOnFlowFinish(props.redirectUrl);
      const cancel = useOnFlowCancel(props.abortUrl);
      useFlowStart(props.flow, analytics);

      const handleSuccess = (result: Result) => {
        analytics.completed();
        finish(firstStepResult, result);
      };
      const handleCancel = () => {
        analytics.canceled();
        cancel();
      };
      if (!firstStepResult) {
        return (
          <FirstStep
            {...props}
            onCancel={handleCancel}
            onSuccess={(result) => {
              if (result.type === '2fa') setFirstStepResult(() => result.payload);
              else handleSuccess(result.payload);
            }}
          />
        );
      }
      return (
        <SecondStep
          {...props}
          firstStepResult={firstStepResult}
          onBackToFirstStep={() => setFirstStepResult(undefined)}
          onCancel={handleCancel}
          onSuccess={handleSuccess}
        />
      );
    }),
    { displayName: `${name}Flow` },
  );

/** Creates a flow that always has two steps. */
export const createTwoStepsFlow = <First, Result>({
  FirstStep,
  ...options
}: Options<First, Result, First>) =>
  createOptionalTwoStepsFlow<First, Result>({ ...options, FirstStep: withSecondStep(FirstStep) });

const withSecondStep = <First, Result>(FirstStep: ComponentType<StepProps<First>>) =>
  memo(({ onSuccess, ...props }: StepProps<FirstStepResult<First, Result>>) => (
    <FirstStep {...props} onSuccess={(payload) => onSuccess({ type: '2fa', payload })} />
  ));
