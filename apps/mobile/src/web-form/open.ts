import { registerRootComponent } from 'expo';

const PATH = '/portfolio-import/connection/webform/w';

/** Whether the address is that of a broker's form, which then is shown in place of the application. */
export const openWebForm = (): boolean => {
  if (location.pathname !== PATH) return false;
  import('./WebForm').then(({ WebForm }) => registerRootComponent(WebForm));
  return true;
};
