import { ApolloLink } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';
import { getEntries } from './leave-out-holes';

type Path = NonNullable<GraphQLFormattedError['path']>;

declare module '@apollo/client' {
  interface DefaultContext {
    /**
     * Whether the answer is useful without the field at this path. If only such fields have failed,
     * the query succeeds, and they are null.
     */
    isOptional?: (path: Path) => boolean;
  }
}

/** For lists of which each entry is useful by itself: one that fails is left out. */
export const isPartOfEntry = (path: Path) => path.some((step) => typeof step === 'number');

/** Removes the errors of optional fields, unless a list has lost all its entries by them. */
export const acceptParts = new ApolloLink((operation, forward) => {
  const { isOptional } = operation.getContext();
  if (!isOptional) return forward(operation);
  return forward(operation).pipe(
    map((answer) => {
      if (!answer.errors) return answer;
      const lostLists = Object.entries(answer.data ?? {}).flatMap(([name, content]) => {
        const entries = getEntries(content);
        return entries.length > 0 && entries.every((entry) => entry === null) ? name : [];
      });
      const errors = answer.errors.filter(
        ({ path = [] }) => lostLists.includes(String(path[0])) || !isOptional(path),
      );
      return { ...answer, errors: errors.length > 0 ? errors : undefined };
    }),
  );
});
