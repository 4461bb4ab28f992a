import type { Services } from '../services.ts';

/** The context of a request. */
export interface ApiContext extends Services {
  authorization: string | null;
  headers: Headers;
  /** The address at which the client has reached the sandbox. */
  origin: string;
}

/** The context of a signed-in member's request. `accounts/sessions.ts` adds the account. */
export interface SignedIn extends ApiContext {}

/** Finds the session of a request; undefined for guests. */
export type FindSignedIn = (context: ApiContext) => Omit<SignedIn, keyof ApiContext> | undefined;

/** The schema has checked the arguments, so each operation declares their type. */
type Operation<Context> = (args: never, context: Context) => unknown;

/** The part of the API that one subject implements. */
export interface Subject {
  /** Root fields that guests can use. */
  open?: Record<string, Operation<ApiContext>>;
  /** Root fields for signed-in members. */
  signedIn?: Record<string, Operation<SignedIn>>;
  /** Resolvers for fields that differ from the stored ones, by type and name. */
  types?: Record<
    string,
    Record<string, (parent: never, args: never, context: ApiContext) => unknown>
  >;
}
