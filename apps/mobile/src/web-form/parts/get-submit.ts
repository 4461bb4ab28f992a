import { network } from '@korvane/platform';
import { Toast } from '@korvane/utils';

type Form = { isSubmitting: boolean; submitForm(): Promise<unknown> };

/** What went wrong at the broker, and has no words of its own in the form. */
const UNSAID = new Set<unknown>([
  'INVALID_TAN',
  'LOGIN_EXPIRED',
  'SESSION_EXPIRED',
  'TWO_FA_EXPIRED',
  'UNEXPECTED_ERROR',
]);

/** Sends a form once at a time, and leaves nobody without an answer. */
export const getSubmit =
  ({ isSubmitting, submitForm }: Form) =>
  async () => {
    if (isSubmitting) return;
    // The form would take a missing network for wrong credentials.
    if (!network.isOnline()) return Toast.byType('network', { isConnected: false });
    const code = await submitForm();
    if (UNSAID.has(code)) Toast.error();
  };
