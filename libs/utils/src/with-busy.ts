import { Toast } from './toast';

/** Says that something is under way for as long as it is, however it ends. */
export const withBusy = async <Result>(
  setBusy: (isBusy: boolean) => void,
  act: () => Promise<Result>,
) => {
  Toast.hideError();
  setBusy(true);
  try {
    return await act();
  } finally {
    setBusy(false);
  }
};
