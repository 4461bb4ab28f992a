import type { Services } from '../services.ts';
import { findByUsername } from './finding.ts';

/** A visit to a profile. */
export interface ProfileVisit {
  created: string;
  owner: string;
  /** The account that was visited. */
  visited: string;
}

declare module '../state/state.ts' {
  interface State {
    visits: ProfileVisit[];
  }
}

/** Stores a visit, for the notice about it. Each visitor counts once a day. */
export function rememberVisit(
  visitorId: string | undefined,
  username: string,
  { clock, store }: Services,
) {
  const visited = findByUsername(store.state, username);
  const visitor = store.state.accounts.find(({ id }) => id === visitorId);
  if (visited && visitor && visited !== visitor) {
    const visit = { created: clock.now().toISOString(), owner: visitor.id, visited: visited.id };
    const isSame = (other: ProfileVisit) =>
      other.owner === visit.owner &&
      other.visited === visit.visited &&
      other.created.slice(0, 10) === visit.created.slice(0, 10);
    store.note((state) => {
      state.visits = [...state.visits.filter((other) => !isSame(other)), visit];
    });
  }
}
