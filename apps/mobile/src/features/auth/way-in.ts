import type { NavigationState } from '@react-navigation/native';
import { ROUTE } from '../../navigation/route';

const WAY_IN: string[] = [ROUTE.EXPLANATORY.stack, ROUTE.AUTH.stack];

/** What is open beside the slides and the sign-in, which members have no need of. */
export const withoutWayIn = ({ routes }: Pick<NavigationState, 'routes'>) => {
  const others = routes.filter(({ name }) => !WAY_IN.includes(name));
  return others.length ? { index: others.length - 1, routes: others } : undefined;
};
