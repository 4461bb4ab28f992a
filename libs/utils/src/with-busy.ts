import { Toast } from './toast';

/**
 * Runs an action. `setBusy` is called with true before it, and with false when it has ended or
 * failed. The error message of an earlier attempt disappears.
 */
export const withBusy = async <Result>(
  setBusy: (isBusy: boolean) => void,
  action: () => Promise<Result>,
) => {
  Toast.hideError();
  setBusy(true);
  try {
    return await action();
  } finally {
    setBusy(false);
  }
};
