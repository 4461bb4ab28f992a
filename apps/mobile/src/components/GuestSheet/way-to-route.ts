import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '../../navigation/service';
import type { Redirect } from '../../store/helpers-slice';

interface OpenRoute extends Redirect {
  key: string;
}

/**
 * Describes an open route by all the navigators around it, so that it can be opened from anywhere,
 * also after it was closed. The name alone is known only to its own navigator.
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
    // `initial: false` opens the navigator's first screen below, so that the user can go back.
    if (way) return { name, params: { screen: way.name, params: way.params, initial: false } };
  }
  return undefined;
}
