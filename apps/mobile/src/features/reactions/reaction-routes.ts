import { ALL_REACTIONS } from '@korvane/activities';

type Counts = readonly { reaction_type: string; count: number }[] | null | undefined;

export type ReactionRoute = { key: string; count: number };

/** The tabs. If there are several kinds of reactions, the first tab shows all of them. */
export const getReactionRoutes = (reactions: Counts): ReactionRoute[] => {
  const routes = (reactions ?? []).map(({ reaction_type: key, count }) => ({ key, count }));
  const count = routes.reduce((sum, route) => sum + route.count, 0);
  return routes.length > 1 ? [{ key: ALL_REACTIONS, count }, ...routes] : routes;
};
