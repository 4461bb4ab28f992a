import { ApolloLink } from '@apollo/client';
import { catchError, NEVER, of, switchMap, throwError } from 'rxjs';

declare module '@apollo/client' {
  interface DefaultContext {
    /**
     * Whether a request ends with its session: a late answer is dropped, and the promise stays
     * pending. Always true for mutations, and false for what components show: such a query is
     * repeated in the next session. The default of `client.query()` is true.
     */
    isForSession?: boolean;
    /**
     * Whether a request only concerns the session of its own token. A refusal then doesn't end the
     * session on this device, and the request isn't repeated in another one. Use `TIED_TO_TOKEN`,
     * because TypeScript accepts any name here.
     */
    isTiedToToken?: boolean;
    /**
     * The answer is dropped only once somebody has signed in, not when the session ends. For
     * requests that don't need the session, or that may end it themselves before they are answered.
     */
    outlivesSession?: boolean;
  }
}

export const TIED_TO_TOKEN = { isTiedToToken: true };

/** The time during which one member, or a guest, uses the application. */
export interface Session {
  /** The following session. Set once the member has chosen to sign out, or this one is over. */
  next?: Session;
  /** Whether it began with a sign-in. */
  isSignedIn?: boolean;
}

export class Sessions {
  /** The session whose token is sent. */
  current: Session = {};

  /**
   * The session of whoever uses the application now. After the member has chosen to sign out, the
   * current one goes on for a moment, but the login screen belongs to the next one.
   */
  getShown() {
    return this.current.next ?? this.current;
  }

  announceNext() {
    this.current.next ??= {};
    return this.current.next;
  }

  startNext(isSignedIn = false) {
    this.current = this.announceNext();
    this.current.isSignedIn = isSignedIn;
  }
}

/**
 * Passes a promise's outcome on while the session lasts. After that, the returned promise stays
 * pending, so that its caller does nothing in another session.
 */
export const keepToSession = <Result>(session: Session, outcome: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    outcome.then(
      (result) => session.next || resolve(result),
      (error) => session.next || reject(error),
    );
  });

/**
 * Drops the answer to a mutation whose session is over: nothing is written to the cache, and the
 * mutation's promise stays pending. While a member is being signed out, answers still arrive,
 * because waiting changes may need them.
 */
export const dropLateAnswers = (sessions: Sessions) =>
  new ApolloLink((operation, forward) => {
    const { isForSession } = operation.getContext();
    if (operation.operationType !== 'mutation' && !isForSession) return forward(operation);
    const session = sessions.getShown();
    const isLate = () => {
      const { current } = sessions;
      if (!session.next || current === session) return false;
      const isExpected = current === session.next && !current.isSignedIn;
      return !(isExpected && operation.getContext().outlivesSession);
    };
    return forward(operation).pipe(
      switchMap((answer) => (isLate() ? NEVER : of(answer))),
      catchError((error) => (isLate() ? NEVER : throwError(() => error))),
    );
  });
