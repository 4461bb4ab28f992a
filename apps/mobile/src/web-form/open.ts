import { registerRootComponent } from 'expo';

const PATH = '/portfolio-import/connection/webform/w';

/**
 * Browsers know the frame's element only if the page around it is of the same site, and phones put a
 * way to talk into their pages. Anybody else may have sent the address of an attempt of their own:
 * they would receive the account of whoever logs in there.
 */
const isWithinApplication = () => window.frameElement !== null || 'ReactNativeWebView' in window;

/** Whether the address is that of a broker's form, which then is shown in place of the application. */
export const openWebForm = (): boolean => {
  if (location.pathname !== PATH || !isWithinApplication()) return false;
  import('./WebForm').then(({ WebForm }) => registerRootComponent(WebForm));
  return true;
};
