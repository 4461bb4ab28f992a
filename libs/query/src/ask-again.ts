import { ApolloLink } from '@apollo/client';
import { type Observable, of, switchMap, tap } from 'rxjs';

/**
 * Repeats a query when a mutation was answered while it was under way: its answer may be older than
 * the change, and would undo it on the screen. Only mutations count that change the answers of
 * other queries; they set `changesOtherQueries` in their context.
 */
export const createAskingAgain = () => {
  let changeCount = 0;
  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query') {
      return forward(operation).pipe(
        tap(() => {
          if (operation.getContext().changesOtherQueries) changeCount += 1;
        }),
      );
    }
    const ask = (): Observable<ApolloLink.Result> => {
      const countBefore = changeCount;
      return forward(operation).pipe(
        switchMap((answer) => (changeCount === countBefore ? of(answer) : ask())),
      );
    };
    return ask();
  });
};
