import type { Account, Session } from '../accounts/account.ts';
import type { Services } from '../services.ts';

/** Who asks, as far as the request tells. */
export interface ApiContext extends Services {
  authorization: string | null;
  headers: Headers;
  /** Under which address the caller reached the sandbox. */
  origin: string;
}

export interface SignedIn extends ApiContext {
  account: Account;
  session: Session;
}

/** The schema checks the arguments, so each operation names the shape that it expects. */
type Operation<Context> = (args: never, context: Context) => unknown;

/** What one subject adds to the API. */
export interface Subject {
  /** Root fields that anybody may ask. */
  open?: Record<string, Operation<ApiContext>>;
  /** Root fields that need a session. */
  signedIn?: Record<string, Operation<SignedIn>>;
  /** Fields that aren't stored as they are answered, by type and name. */
  types?: Record<
    string,
    Record<string, (parent: never, args: never, context: ApiContext) => unknown>
  >;
}
