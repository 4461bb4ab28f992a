import { ApolloLink } from '@apollo/client';
import { type Observable, of, switchMap, tap } from 'rxjs';

/**
 * What was asked before somebody changed something, and is answered after it, may tell of the time
 * before, and would take the change from the screen: it is asked again. Changes of which questions
 * about other things tell, too, say so by `isToldElsewhere` in their context.
 */
export const createAskingAgain = () => {
  let changes = 0;
  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query') {
      return forward(operation).pipe(
        tap(() => {
          if (operation.getContext().isToldElsewhere) changes += 1;
        }),
      );
    }
    const ask = (): Observable<ApolloLink.Result> => {
      const known = changes;
      return forward(operation).pipe(
        switchMap((answer) => (changes === known ? of(answer) : ask())),
      );
    };
    return ask();
  });
};
