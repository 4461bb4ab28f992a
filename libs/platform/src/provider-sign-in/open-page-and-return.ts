import { openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import { IS_ANDROID } from '../device';
import { readFields } from './read-fields';

/** Providers' codes and tokens are valid for about as long. */
const ANSWER_TIMEOUT_MS = 15 * 60_000;

/**
 * Shows each page in a task of its own, so that it is still there after a visit to another
 * application. By default, `expo-web-browser` has one task for all pages, and while an earlier page
 * is open, it shows that again.
 */
const OWN_TASK = { showInRecents: true, useProxyActivity: false };

export type OpenPage = (
  page: string,
  returnAddress: string,
  /** Called when the user is back in the application, but can still answer on the page. */
  onPause?: () => void,
) => Promise<string | undefined>;

/**
 * Opens a page over the phone's application until it leads to the return address. Returns the full
 * address, or undefined if the user has closed the page.
 */
export const openPageAndReturn: OpenPage = async (page, returnAddress, onPause) => {
  if (IS_ANDROID) return openInBrowser(page, returnAddress, onPause);
  const result = await openAuthSessionAsync(page, returnAddress);
  return result.type === 'success' ? result.url : undefined;
};

/**
 * Android doesn't tell whether the user has closed the page, or has only left it to fetch a code
 * from another application. So it may answer later, even if the user has opened another page since.
 * The `state` shows to which request an answer belongs. Other links are ignored.
 */
const openInBrowser: OpenPage = (page, returnAddress, onPause) =>
  new Promise((resolve, reject) => {
    const state = readFields(page).get('state');
    const end = (answer?: string) => {
      clearTimeout(timer);
      links.remove();
      returns.remove();
      resolve(answer);
    };
    const timer = setTimeout(end, ANSWER_TIMEOUT_MS);
    const links = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(returnAddress) && readFields(url).get('state') === state) end(url);
    });
    const returns = AppState.addEventListener('change', (next) => {
      if (next === 'active') onPause?.();
    });
    openBrowserAsync(page, OWN_TASK).catch((error: unknown) => {
      reject(error);
      end();
    });
  });
