import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '../../navigation/service';
import type { Redirect } from '../../store/helpers-slice';

interface OpenRoute extends Redirect {
  key: string;
}

/**
 * An open route as a request that finds it from anywhere, even after it was closed. By its name alone
 * only the navigators around it would know it.
 */
export const getWayToRoute = ({ key, name, params }: OpenRoute): Redirect =>
  findWay(navigationRef.current?.getRootState(), key) ?? { name, params };

function findWay(
  state: NavigationState | PartialState<NavigationState> | undefined,
  wanted: string,
): Redirect | undefined {
  for (const { key, name, params, state: inner } of state?.routes ?? []) {
    if (key === wanted) return { name, params };
    const way = findWay(inner, wanted);
    // What lies below it is opened too, so that there is a way back.
    if (way) return { name, params: { screen: way.name, params: way.params, initial: false } };
  }
  return undefined;
}
