import type { ApolloCache, QueryClientCache } from '@korvane/query';

type Fields = Parameters<QueryClientCache['safeModify']>[0]['fields'];

/** Changes what is cached of one post, if it is there. */
export const modifyActivity = (cache: ApolloCache, code: unknown, fields: Fields) =>
  (cache as QueryClientCache).safeModify({
    __typename: 'Activity',
    keyFields: { code: code ?? '' },
    fields,
  });
