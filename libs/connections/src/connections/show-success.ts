import { ConnectionFlow } from '@korvane/gql';
import { Toast, type ToastOptions } from '@korvane/utils';

const TOAST_DURATION_MS = 5000;

/** The time until which the toast for an existing portfolio is shown. */
let keptUntil = 0;

/**
 * Shows a toast after an import. A bank may add new portfolios together with a reconnected one.
 * Their toasts wait, because each toast replaces the previous one.
 */
export const showSuccess = (flow: ConnectionFlow, toast: ToastOptions) => {
  const show = () => Toast.success({ ...toast, duration: TOAST_DURATION_MS });
  const rest = keptUntil - Date.now();
  if (flow === ConnectionFlow.CREATE && rest > 0) {
    setTimeout(show, rest);
    return;
  }
  if (flow !== ConnectionFlow.CREATE) keptUntil = Date.now() + TOAST_DURATION_MS;
  show();
};
