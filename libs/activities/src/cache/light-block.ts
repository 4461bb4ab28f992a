import type { ApolloCache } from '@korvane/query';
import { graphql } from '../generated';

const BLOCK_DISABLED = graphql(`
  fragment blockDisabled on ActivityComment {
    lightBlockDisabled @client
  }
`);

/** Shows a comment although its author is blocked. */
export const disableLightBlock = (cache: ApolloCache, id: number) =>
  cache.writeFragment({
    fragment: BLOCK_DISABLED,
    id: cache.identify({ __typename: 'ActivityComment', id }),
    data: { lightBlockDisabled: true },
  });
