import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '../../navigation/service';
import type { Redirect } from '../../store/helpers-slice';

interface OpenRoute extends Redirect {
  key: string;
}

/**
 * Describes an open route, or another route of the same navigator, by all the navigators around it,
 * so that it can be opened from anywhere, also after it was closed. The name alone is known only to
 * its own navigator.
 */
export const getWayToRoute = (open: OpenRoute, { name, params }: Redirect = open): Redirect =>
  findWay(navigationRef.current?.getRootState(), open.key, { name, params }) ?? { name, params };

function findWay(
  state: NavigationState | PartialState<NavigationState> | undefined,
  openKey: string,
  wanted: Redirect,
): Redirect | undefined {
  for (const { key, name, state: inner } of state?.routes ?? []) {
    if (key === openKey) return wanted;
    const way = findWay(inner, openKey, wanted);
    // `initial: false` opens the navigator's first screen below, so that the user can go back.
    if (way) return { name, params: { screen: way.name, params: way.params, initial: false } };
  }
  return undefined;
}
