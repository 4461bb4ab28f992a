import { ApolloLink } from '@apollo/client';
import { isNullish } from '@korvane/utils';
import type { GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';
import { getEntries } from './leave-out-holes';

type Path = NonNullable<GraphQLFormattedError['path']>;

declare module '@apollo/client' {
  interface DefaultContext {
    /**
     * Whether the answer is useful without what was at this path: a field that has failed or, if
     * that was required, the entry or the list around it. If only such parts are missing, the query
     * succeeds.
     */
    isOptional?: (path: Path) => boolean;
  }
}

/** For lists of which each entry is useful by itself: one that fails is left out. */
export const isPartOfEntry = (path: Path) => path.some((step) => typeof step === 'number');

/** Removes the errors of optional parts, unless a list has lost all its entries by them. */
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
        ({ path = [] }) =>
          lostLists.includes(String(path[0])) || !isOptional(findMissing(answer.data, path)),
      );
      return { ...answer, errors: errors.length > 0 ? errors : undefined };
    }),
  );
});

/**
 * The path of what is null because a field has failed. If the field was required, the API writes
 * null for everything around it, up to the first thing that may be null.
 */
const findMissing = (data: unknown, path: Path): Path => {
  let content = data;
  const depth = path.findIndex((step) => {
    content = (content as Record<string | number, unknown> | null)?.[step];
    return isNullish(content);
  });
  return depth < 0 ? path : path.slice(0, depth + 1);
};
