import { type GraphqlClient, useQuery } from '@korvane/query';
import { GET_SOCIAL_CONNECTIONS } from './documents/social-login';

type Client = ReturnType<GraphqlClient['getClient']>;

export const prefetchSocialConnection = ({ client }: { client: Client }) =>
  client.query({ query: GET_SOCIAL_CONNECTIONS, fetchPolicy: 'cache-first' });

/** Whether the account is known to have no provider attached, and so a password of its own. */
export const useSocialConnection = (): boolean => {
  const { data, loading } = useQuery(GET_SOCIAL_CONNECTIONS, { fetchPolicy: 'cache-and-network' });
  return !loading && !data?.result?.count;
};
