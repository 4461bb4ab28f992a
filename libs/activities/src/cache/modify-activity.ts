import type { ApolloCache, QueryClientCache } from '@korvane/query';

type Fields = Parameters<QueryClientCache['safeModify']>[0]['fields'];

/** Changes a cached post. Does nothing when the post isn't cached. */
export const modifyActivity = (cache: ApolloCache, code: unknown, fields: Fields) =>
  (cache as QueryClientCache).safeModify({
    __typename: 'Activity',
    keyFields: { code: code ?? '' },
    fields,
  });
