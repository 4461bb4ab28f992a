import type { NavigationState } from '@react-navigation/native';
import { ROUTE } from '../../navigation/route';

const SIGN_IN_ROUTES: string[] = [ROUTE.EXPLANATORY.stack, ROUTE.AUTH.stack];

/** The open screens without the introduction and the sign-in. Undefined if there are no others. */
export const withoutSignInRoutes = ({ routes }: Pick<NavigationState, 'routes'>) => {
  const others = routes.filter(({ name }) => !SIGN_IN_ROUTES.includes(name));
  return others.length ? { index: others.length - 1, routes: others } : undefined;
};
