import { useConnectedCheck } from '@korvane/connections/web-form';
import { network } from '@korvane/platform';
import { Toast } from '@korvane/utils';
import { hideToast } from '../../ui-kit/Toast/init-toast';
import { useOnFlowFinish, usePage } from '../page-context';

type Form = { isSubmitting: boolean; submitForm(): Promise<unknown> };

/** What went wrong at the broker, and has no words of its own in the form. */
const UNSAID = new Set<unknown>([
  'INVALID_TAN',
  'LOGIN_EXPIRED',
  'SESSION_EXPIRED',
  'TWO_FA_EXPIRED',
  'UNEXPECTED_ERROR',
]);

/** Forms say these for a lost answer, too, and for a login after one. */
const MAYBE_CONNECTED = new Set<unknown>(['AUTHENTICATION_ERROR', 'WEBFORM_ALREADY_USED']);

/** Sends a form once at a time, and leaves nobody without an answer. */
export const useSubmit = ({ isSubmitting, submitForm }: Form, redirectUrl: string) => {
  const finishIfConnected = useFinishIfConnected(redirectUrl);
  return async () => {
    if (isSubmitting) return;
    // The form would take a missing network for wrong credentials.
    if (!network.isOnline()) return Toast.byType('network', { isConnected: false });
    // What was wrong before would stand over the next step.
    hideToast();
    const code = await submitForm();
    if (UNSAID.has(code)) Toast.error();
    if (MAYBE_CONNECTED.has(code)) await finishIfConnected();
  };
};

/** Ends the page when the broker is connected although the form has heard nothing of it. */
export const useFinishIfConnected = (redirectUrl: string) => {
  const { broker } = usePage();
  const isConnected = useConnectedCheck(broker);
  const finish = useOnFlowFinish(redirectUrl);
  return async () => {
    if (await isConnected()) finish();
  };
};
