import { registerRootComponent } from 'expo';
import { ATTEMPT_COOKIE, readCookie } from '../components/web-view/page-cookies';

const PATH = '/portfolio-import/connection/webform/w';

/**
 * Anybody may have sent the address of an attempt of their own: they would receive the account of
 * whoever logs in there. So the application leaves word of the attempt that it has begun.
 */
const isAskedFor = () => {
  const attempts = new URLSearchParams(location.search).getAll('uuid');
  return attempts.length === 1 && attempts[0] === readCookie(ATTEMPT_COOKIE);
};

/** Whether the address is that of a broker's form, which then is shown in place of the application. */
export const openWebForm = (): boolean => {
  if (location.pathname !== PATH || !isAskedFor()) return false;
  import('./WebForm').then(({ WebForm }) => registerRootComponent(WebForm));
  return true;
};
