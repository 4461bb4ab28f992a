import { ALL_REACTIONS } from '@korvane/activities';

type Counts = readonly { reaction_type: string; count: number }[] | null | undefined;

export type ReactionRoute = { key: string; count: number };

/** The tabs: all of them together come first, where there are several kinds. */
export const getReactionRoutes = (reactions: Counts): ReactionRoute[] => {
  const routes = (reactions ?? []).map(({ reaction_type: key, count }) => ({ key, count }));
  const count = routes.reduce((sum, route) => sum + route.count, 0);
  return routes.length > 1 ? [{ key: ALL_REACTIONS, count }, ...routes] : routes;
};
