export { useQuery } from '@apollo/client/react';
export { GraphqlClient, getAuthorizationHeaderValue } from './graphql-client';
export { QueryClient } from './query-client';
export { getErrorStatusCode, QueryError } from './query-error';
export { QueryProvider, useQueryClient } from './query-provider';
