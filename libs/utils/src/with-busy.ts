import { Toast } from './toast';

/** Calls `setBusy` with true while an action runs, and with false when it has ended or failed. */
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
