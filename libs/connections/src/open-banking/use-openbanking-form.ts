import { ConnectionFlow } from '@korvane/gql';
import { Analytics } from '@korvane/utils';
import { useConnectionFlow, useCreationFlow, useUpdatingFlow } from './use-final-steps';
import { type ConnectionForm, useFormValidation } from './use-form-validation';

/** Completes a connection after the bank's page, depending on the flow. */
export const useOpenbankingForm = (
  token: string,
  flow: ConnectionFlow,
  portfolioUUID: string | undefined,
) => {
  const creation = useCreationFlow();
  const updating = useUpdatingFlow();
  const { accountSelection, ...connection } = useConnectionFlow({ uuid: portfolioUUID });
  const steps: Record<ConnectionFlow, { start: (form: ConnectionForm) => unknown }> = {
    [ConnectionFlow.CREATE]: creation,
    [ConnectionFlow.REATTACH]: connection,
    [ConnectionFlow.RENEW]: updating,
    [ConnectionFlow.MANUAL_UPDATE]: updating,
  };

  const finish = async (form: ConnectionForm) => {
    Analytics.log(Analytics.EVENTS.PORTFOLIO_CONNECTED, {
      connection_type: 'OPEN_BANKING',
      renewal: flow === ConnectionFlow.RENEW,
      existing: flow === ConnectionFlow.REATTACH,
    });
    await steps[flow].start(form);
  };
  const { processing, validate } = useFormValidation(token, finish, flow);
  return { processing: connection.processing || processing, submit: validate, accountSelection };
};
