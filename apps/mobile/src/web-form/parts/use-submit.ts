import { useConnectedCheck } from '@korvane/connections/web-form';
import { network } from '@korvane/platform';
import { Toast } from '@korvane/utils';
import { hideToast } from '../../controls/Toast/init-toast';
import { useOnFlowFinish, usePage } from '../page-context';

type Form = { isSubmitting: boolean; submitForm(): Promise<unknown> };

/** Errors for which the forms show no message of their own. */
const WITHOUT_MESSAGE = new Set<unknown>([
  'INVALID_TAN',
  'LOGIN_EXPIRED',
  'SESSION_EXPIRED',
  'TWO_FA_EXPIRED',
  'UNEXPECTED_ERROR',
]);

/** Errors that the forms also report if the answer to a successful login was lost. */
const MAYBE_CONNECTED = new Set<unknown>(['AUTHENTICATION_ERROR', 'WEBFORM_ALREADY_USED']);

/** Submits a form, but not twice at a time, and shows a message for every error. */
export const useSubmit = ({ isSubmitting, submitForm }: Form, redirectUrl: string) => {
  const finishIfConnected = useFinishIfConnected(redirectUrl);
  return async () => {
    if (isSubmitting) return;
    // Without this, the form would report wrong credentials.
    if (!network.isOnline()) return Toast.byType('network', { isConnected: false });
    // The message of a previous error would cover the next step.
    hideToast();
    const code = await submitForm();
    if (WITHOUT_MESSAGE.has(code)) Toast.error();
    if (MAYBE_CONNECTED.has(code)) await finishIfConnected();
  };
};

/** Ends the flow if the broker is connected, although the form has received no answer. */
export const useFinishIfConnected = (redirectUrl: string) => {
  const { broker } = usePage();
  const isConnected = useConnectedCheck(broker);
  const finish = useOnFlowFinish(redirectUrl);
  return async () => {
    if (await isConnected()) finish();
  };
};
