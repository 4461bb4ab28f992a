import { type ComponentType, memo } from 'react';
import { SkipFirstStep } from '../codes';

type Options<Props> = {
  /** Names the component for developers. */
  name: string;
  FirstStepComponent: ComponentType<Props>;
  LoadingComponent: ComponentType;
  useFirstStepSkip(props: Props): SkipFirstStep;
};

/** A first step that is shown only when there is no other way to the second one. */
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
