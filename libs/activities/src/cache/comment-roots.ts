import type { ApolloCache } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { graphql } from '../generated';

const COMMENT_PARENT = graphql(`
  fragment parent on ActivityComment {
    parent
  }
`);

const readParent = (cache: ApolloCache, id: number) =>
  cache.readFragment({
    fragment: COMMENT_PARENT,
    id: cache.identify({ __typename: 'ActivityComment', id }),
  })?.parent;

/** Finds the first comment of the thread, if all comments between are cached. */
export const findRootParentCommentId = (
  cache: ApolloCache,
  id: number | null | undefined,
): number | undefined => {
  const parent = typeof id === 'number' ? readParent(cache, id) : undefined;
  if (typeof parent !== 'number' || parent === id) return undefined;
  return findRootParentCommentId(cache, parent) ?? parent;
};

interface Change {
  cache: ApolloCache;
  context: string;
  commentId: number | undefined;
  rootParent: number | null | undefined;
}

export const warnIfRequiredRootParentMissing = ({
  cache,
  context,
  commentId,
  rootParent,
}: Change) => {
  if (rootParent == null && findRootParentCommentId(cache, commentId) !== undefined) {
    Logger.error(
      `Warning in ${context}: required \`rootParent\` param was not provided. Data stored in cache hints that the root parent exists, so it is obligatory to pass it to mutation's \`params\``,
    );
  }
};
