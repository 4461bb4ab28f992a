import { type ComponentType, memo } from 'react';
import { SkipFirstStep } from '../codes';

type Options<Props> = {
  /** Used for the component's display name. */
  name: string;
  FirstStepComponent: ComponentType<Props>;
  LoadingComponent: ComponentType;
  useFirstStepSkip(props: Props): SkipFirstStep;
};

/** Creates a first step that is shown only if it can't be skipped. */
export const createFirstStepSkip = <Props extends object>({
  name,
  FirstStepComponent,
  LoadingComponent,
  useFirstStepSkip,
}: Options<Props>) =>
  Object.assign(
    memo((props: Props) => {
      const status = useFirstStepSkip(props);
      if (status === SkipFirstStep.LOADING) return <LoadingComponent />;
      if (status === SkipFirstStep.FIRST_STEP) return <FirstStepComponent {...props} />;
      return null;
    }),
    { displayName: `${name}FirstStepSkip` },
  );
