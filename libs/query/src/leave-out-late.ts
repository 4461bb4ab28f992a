import { ApolloLink, type OperationVariables } from '@apollo/client';
import { isEqual } from 'es-toolkit/predicate';
import {
  catchError,
  map,
  NEVER,
  type Observable,
  of,
  raceWith,
  switchMap,
  tap,
  throwError,
  timer,
} from 'rxjs';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Variables that leave out a slow part of the query, and the data to use in its place. */
    whenLate?: { variables: OperationVariables; data: object };
  }
}

const LATE_AFTER_MS = 3000;

/**
 * When an answer is late, sends a shorter request without the slow part, and uses the answer that
 * arrives first, because the connection itself may be slow. Fails only when both requests have
 * failed.
 */
export const leaveOutLate = new ApolloLink((operation, forward) => {
  const { whenLate } = operation.getContext();
  const variables = { ...operation.variables, ...whenLate?.variables };
  if (!whenLate || isEqual(variables, operation.variables)) return forward(operation);
  const shorter = Object.create(operation, { variables: { value: variables } });
  let openRequests = 1;
  const isLast = () => {
    openRequests -= 1;
    return openRequests === 0;
  };
  const failLast = (answers: Observable<ApolloLink.Result>) =>
    answers.pipe(
      switchMap((answer) => (answer.data || isLast() ? of(answer) : NEVER)),
      catchError((error) => (isLast() ? throwError(() => error) : NEVER)),
    );
  const shorterAnswer = timer(LATE_AFTER_MS).pipe(
    tap(() => {
      openRequests += 1;
    }),
    switchMap(() => forward(shorter)),
    map((answer) => ({ ...answer, data: answer.data && { ...whenLate.data, ...answer.data } })),
  );
  return failLast(forward(operation)).pipe(raceWith(failLast(shorterAnswer)));
});
