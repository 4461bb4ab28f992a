import type { NavigationState, PartialState } from '@react-navigation/native';

type Partly = PartialState<NavigationState>;

/**
 * The open screens, as a state to restore. It doesn't name the screen that each stack was opened
 * with: the user may have left it since, and the restored stack would open it again.
 */
export const withoutInitialScreens = (
  open: Pick<NavigationState | Partly, 'index' | 'routes'>,
): Partly => {
  const routes = open.routes.map((route) =>
    route.state
      ? {
          ...route,
          params: { ...route.params, screen: undefined, state: undefined },
          state: withoutInitialScreens(route.state),
        }
      : route,
  );
  // The container accepts complete states within a partial one, but its types don't.
  return { ...open, routes } as Partly;
};
