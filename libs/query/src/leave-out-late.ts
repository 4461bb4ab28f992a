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
    /** How to ask without a part that may hold back the rest, and what to answer in its place. */
    whenLate?: { variables: OperationVariables; data: object };
  }
}

const PATIENCE = 3000;

/**
 * Asks a second time when an answer is late, without the part that the rest needn't wait for. What
 * comes first counts: the line itself may be slow. It fails when no request is left that could succeed.
 */
export const leaveOutLate = new ApolloLink((operation, forward) => {
  const { whenLate } = operation.getContext();
  const variables = { ...operation.variables, ...whenLate?.variables };
  if (!whenLate || isEqual(variables, operation.variables)) return forward(operation);
  const less = Object.create(operation, { variables: { value: variables } });
  let requests = 1;
  const isLast = () => {
    requests -= 1;
    return requests === 0;
  };
  const failLast = (answers: Observable<ApolloLink.Result>) =>
    answers.pipe(
      switchMap((answer) => (answer.data || isLast() ? of(answer) : NEVER)),
      catchError((error) => (isLast() ? throwError(() => error) : NEVER)),
    );
  const rest = timer(PATIENCE).pipe(
    tap(() => {
      requests += 1;
    }),
    switchMap(() => forward(less)),
    map((answer) => ({ ...answer, data: answer.data && { ...whenLate.data, ...answer.data } })),
  );
  return failLast(forward(operation)).pipe(raceWith(failLast(rest)));
});
