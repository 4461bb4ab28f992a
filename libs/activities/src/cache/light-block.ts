/*
 * Writes a client-only flag to one comment in the cache, found by its numeric id, so the change
 * needs no request to the server.
 */
import type { ApolloCache } from '@korvane/query';
import { graphql } from '../generated';

const BLOCK_DISABLED = graphql(`
  fragment blockDisabled on ActivityComment {
    lightBlockDisabled @client
  }
`);

/** Shows a comment of a blocked author. */
export const disableLightBlock = (cache: ApolloCache, id: number) =>
  cache.writeFragment({
    fragment: BLOCK_DISABLED,
    id: cache.identify({ __typename: 'ActivityComment', id }),
    data: { lightBlockDisabled: true },
  });
