import { type GraphqlClient, useQuery } from '@korvane/query';
import { GET_SOCIAL_CONNECTIONS } from './documents/social-login';

type Client = ReturnType<GraphqlClient['getClient']>;

export const prefetchSocialConnection = ({ client }: { client: Client }) =>
  client.query({ query: GET_SOCIAL_CONNECTIONS, fetchPolicy: 'cache-first' });

/** True once the API has answered that the account has no social login, and so has a password. */
export const useSocialConnection = (): boolean => {
  const { data, loading } = useQuery(GET_SOCIAL_CONNECTIONS, { fetchPolicy: 'cache-and-network' });
  return !loading && !data?.result?.count;
};
