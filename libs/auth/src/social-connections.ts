import { FOR_SCREENS, type GraphqlClient, useQuery } from '@korvane/query';
import { GET_SOCIAL_CONNECTIONS } from './documents/social-login';

type Client = ReturnType<GraphqlClient['getClient']>;

export const prefetchSocialConnection = ({ client }: { client: Client }) =>
  client.query({
    query: GET_SOCIAL_CONNECTIONS,
    context: FOR_SCREENS,
    fetchPolicy: 'cache-first',
  });

/**
 * Whether the account has no social login, and so has a password. False while this is loading, and
 * true if it couldn't be loaded.
 */
export const useSocialConnection = (): boolean => {
  const { data, loading } = useQuery(GET_SOCIAL_CONNECTIONS, { fetchPolicy: 'cache-and-network' });
  return !loading && !data?.result?.count;
};
