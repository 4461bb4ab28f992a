import { registerRootComponent } from 'expo';
import { ATTEMPT_COOKIE, readCookie } from '../components/web-view/page-cookies';

const PATH = '/portfolio-import/connection/webform/w';
const COOKIE_INTERVAL_MS = 50;
const COOKIE_TIMEOUT_MS = 10_000;

/**
 * Whether this browser's application has started the attempt, according to a cookie that it sets.
 * An attacker could send a link with an attempt of their own, and would get access to the broker
 * account of a user who logs in there.
 */
const isStartedHere = () => {
  const attempts = new URLSearchParams(location.search).getAll('uuid');
  return attempts.length === 1 && attempts[0] === readCookie(ATTEMPT_COOKIE);
};

/**
 * Waits for the cookie if a web view shows this page. On Android, the application can only set
 * cookies in a page that has begun to load, and the system may do it after the page's own scripts.
 */
const waitUntilStartedHere = async () => {
  const end = Date.now() + COOKIE_TIMEOUT_MS;
  while (!isStartedHere()) {
    if (!window.ReactNativeWebView || Date.now() > end) return false;
    await new Promise((resolve) => setTimeout(resolve, COOKIE_INTERVAL_MS));
  }
  return true;
};

/** Opens the form of a broker if the address is that of a form, and otherwise the application. */
export const openWebForm = async (openApplication: () => void) => {
  if (location.pathname !== PATH || !(await waitUntilStartedHere())) return openApplication();
  const { WebForm } = await import('./WebForm');
  registerRootComponent(WebForm);
};
