import {
  createFirstStepSkip,
  type FlowOptions,
  type FlowProps,
  type LoadAnalytics,
  type SkipFirstStep,
} from '@korvane/connections/web-form';
import { type ComponentType, useEffect, useState } from 'react';
import { useOnFlowCancel, useOnFlowFinish, usePage } from '../page-context';
import { Waiting } from './Waiting';

type Options<Props extends object> = Pick<FlowOptions<[]>, 'name'> & {
  analytics: FlowOptions<[]>['analytics'] & LoadAnalytics;
  LoginStep: ComponentType<Props>;
  useFirstStepSkip(props: Props): SkipFirstStep;
  /** Combines the first step with the broker's second one. */
  createFlow(
    options: FlowOptions<[]> & { FirstStep: ComponentType<Props> },
  ): ComponentType<FlowProps>;
};

/**
 * The flows of a broker whose credentials the server can store. Only a renewal tries stored ones.
 */
export const createLoginFlows = <Props extends object>({
  name,
  analytics,
  LoginStep,
  useFirstStepSkip,
  createFlow,
}: Options<Props>) => {
  const beginWith = (FirstStep: ComponentType<Props>) =>
    createFlow({ name, analytics, FirstStep, useOnFlowFinish, useOnFlowCancel });
  const StoredLogin = createFirstStepSkip({
    name,
    FirstStepComponent: LoginStep,
    LoadingComponent: Waiting,
    useFirstStepSkip,
  });
  const Flow = beginWith(LoginStep);
  return {
    analytics,
    CreateComponent: Flow,
    RenewComponent: beginWith(tryStoredLoginOnce(StoredLogin, LoginStep)),
    ReattachComponent: Flow,
  };
};

/**
 * The first step of a renewal. It tries the stored credentials only once. Otherwise a user who
 * returns from the second step would be sent there again, and never see the form.
 */
const tryStoredLoginOnce = <Props extends object>(
  StoredLogin: ComponentType<Props>,
  Form: ComponentType<Props>,
) =>
  function FirstStep(props: Props) {
    const { isStoredLoginTried, setStoredLoginTried } = usePage();
    const [Step] = useState(() => (isStoredLoginTried ? Form : StoredLogin));
    useEffect(() => setStoredLoginTried(true), [setStoredLoginTried]);
    return <Step {...props} />;
  };
