import { ConnectionFlow } from '@korvane/gql';
import { Toast, type ToastOptions } from '@korvane/utils';

const DURATION = 5000;

/** Until then a toast about a portfolio that existed before is read. */
let keptUntil = 0;

/**
 * A bank may bring new portfolios together with the one that was connected again. Their toasts wait,
 * since each toast replaces the one before.
 */
export const showSuccess = (flow: ConnectionFlow, toast: ToastOptions) => {
  const show = () => Toast.success({ ...toast, duration: DURATION });
  const rest = keptUntil - Date.now();
  if (flow === ConnectionFlow.CREATE && rest > 0) {
    setTimeout(show, rest);
    return;
  }
  if (flow !== ConnectionFlow.CREATE) keptUntil = Date.now() + DURATION;
  show();
};
