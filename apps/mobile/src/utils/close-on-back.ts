import { addBackHandler } from './back-handlers';

let close = () => {};

/**
 * Runs a function that shows pages of another company above the application. The back button aborts
 * the signal, with which the function closes them. So does the next call, so that pressing a button
 * twice doesn't show the pages twice.
 */
export const closeOnBack = async <Result>(show: (signal: AbortSignal) => Promise<Result>) => {
  close();
  const leaving = new AbortController();
  const forget = addBackHandler(() => {
    leave();
    return true;
  });
  const leave = () => {
    forget();
    leaving.abort();
  };
  close = leave;
  return show(leaving.signal).finally(() => {
    forget();
    if (close === leave) close = () => {};
  });
};
