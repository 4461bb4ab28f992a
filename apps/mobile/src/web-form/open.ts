import { registerRootComponent } from 'expo';
import { ATTEMPT_COOKIE, readCookie } from '../components/web-view/page-cookies';

const PATH = '/portfolio-import/connection/webform/w';

/**
 * Whether this browser's application has started the attempt, according to a cookie that it sets.
 * An attacker could send a link with an attempt of their own, and would get access to the broker
 * account of a user who logs in there.
 */
const isStartedHere = () => {
  const attempts = new URLSearchParams(location.search).getAll('uuid');
  return attempts.length === 1 && attempts[0] === readCookie(ATTEMPT_COOKIE);
};

/** Opens the form of a broker instead of the application, if the address is that of a form. */
export const openWebForm = (): boolean => {
  if (location.pathname !== PATH || !isStartedHere()) return false;
  import('./WebForm').then(({ WebForm }) => registerRootComponent(WebForm));
  return true;
};
