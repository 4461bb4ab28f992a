import type { Services } from '../services.ts';

/** Who asks, as far as the request tells. */
export interface ApiContext extends Services {
  authorization: string | null;
  headers: Headers;
  /** Under which address the caller reached the sandbox. */
  origin: string;
}

/** A member who asks; `accounts/sessions.ts` says what is known of him. */
export interface SignedIn extends ApiContext {}

/** What a session adds to a request; nothing for a guest. */
export type FindSignedIn = (context: ApiContext) => Omit<SignedIn, keyof ApiContext> | undefined;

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
