import { addBackHandler } from './back-handlers';

/**
 * Runs a function that shows pages of another company above the application. The back button aborts
 * the signal, with which the function closes them.
 */
export const closeOnBack = async <Result>(show: (signal: AbortSignal) => Promise<Result>) => {
  const leaving = new AbortController();
  const forget = addBackHandler(() => {
    forget();
    leaving.abort();
    return true;
  });
  return show(leaving.signal).finally(forget);
};
