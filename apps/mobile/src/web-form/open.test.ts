import { registerRootComponent } from 'expo';
import { openWebForm } from './open';
import { WebForm } from './WebForm';

jest.mock('expo', () => ({ registerRootComponent: jest.fn() }));
jest.mock('./WebForm', () => ({ WebForm: () => null }));

const FORM = '/portfolio-import/connection/webform/w?uuid=';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // biome-ignore lint/suspicious/noDocumentCookie: `cookieStore` needs HTTPS.
  document.cookie = 'korvane-web-form-attempt=; path=/; max-age=0';
  delete window.ReactNativeWebView;
});

test.each<[opened: string, address: string, isInWebView: boolean, cookieDelay: number]>([
  ['the form', `${FORM}mine`, false, 0],
  ['the form', `${FORM}mine`, true, 600],
  ['the application', `${FORM}mine`, false, 600],
  ['the application', `${FORM}of-another-user`, true, 600],
  ['the application', `${FORM}mine&uuid=of-another-user`, true, 0],
  ['the application', '/portfolio', true, 0],
])('opens %s at %s (in a web view: %s; cookie after %i ms)', async (opened, address, ...row) => {
  const [isInWebView, cookieDelay] = row;
  history.replaceState(null, '', address);
  if (isInWebView) window.ReactNativeWebView = { postMessage() {} };
  setTimeout(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: `cookieStore` needs HTTPS.
    document.cookie = 'korvane-web-form-attempt=mine; path=/';
  }, cookieDelay);
  if (!cookieDelay) jest.advanceTimersByTime(0);

  const openApplication = jest.fn();
  openWebForm(openApplication);
  await jest.advanceTimersByTimeAsync(11_000);
  expect(jest.mocked(registerRootComponent).mock.calls).toEqual(
    opened === 'the form' ? [[WebForm]] : [],
  );
  expect(openApplication).toHaveBeenCalledTimes(opened === 'the form' ? 0 : 1);
});
