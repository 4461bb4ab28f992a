import type { Services } from '../services.ts';
import type { Account, Session } from '../state/state.ts';

export interface SignedIn extends Services {
  account: Account;
  session: Session;
}

/** The schema checks the arguments, so each operation names the shape that it expects. */
type Operation<Context> = (args: never, context: Context) => unknown;

/** What one subject adds to the API. */
export interface Subject {
  /** Root fields that anybody may ask. */
  open?: Record<string, Operation<Services>>;
  /** Root fields that need a session. */
  signedIn?: Record<string, Operation<SignedIn>>;
  /** Fields that aren't stored as they are answered, by type and name. */
  types?: Record<string, Record<string, (parent: never) => unknown>>;
}
