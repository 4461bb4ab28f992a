import { ApolloLink, type OperationVariables } from '@apollo/client';
import { finalize, type Observable, of, switchMap, tap } from 'rxjs';

interface RunningQuery {
  name?: string;
  variables: OperationVariables;
  /** Set this after a change, because the answer may be older. The query is then repeated. */
  isOutdated: boolean;
}

/**
 * Repeats queries that were under way during a change: otherwise, an older answer would undo the
 * change on the screen. A mutation that sets `changesOtherQueries` in its context concerns all
 * running queries.
 */
export const createAskingAgain = () => {
  const running = new Set<RunningQuery>();
  const link = new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query') {
      return forward(operation).pipe(
        tap(() => {
          if (!operation.getContext().changesOtherQueries) return;
          for (const query of running) query.isOutdated = true;
        }),
      );
    }
    const ask = (): Observable<ApolloLink.Result> => {
      const { operationName: name, variables } = operation;
      const query: RunningQuery = { name, variables, isOutdated: false };
      running.add(query);
      return forward(operation).pipe(
        finalize(() => running.delete(query)),
        switchMap((answer) => (query.isOutdated ? ask() : of(answer))),
      );
    };
    return ask();
  });
  return { link, running: running as ReadonlySet<RunningQuery> };
};
