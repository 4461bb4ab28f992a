import type { QueryClient } from '@korvane/query';
import { GET_ABONNEMENT, GET_PROFILE_DETAILS } from '../documents/profiles';

type Errors = readonly { extensions?: Record<string, unknown> }[];
type Response = { status?: number } | undefined;
type Wanted = { client: QueryClient; username: string };

/** The API says so when there is nobody of that name. */
export const hasProfileBeenFound = (errors: Errors = []): boolean =>
  errors.every(({ extensions }) => (extensions?.response as Response)?.status !== 404);

const createPrefetch =
  <Data>(document: Parameters<typeof QueryClient.prototype.query<Data, { username: string }>>[0]) =>
  async ({ client, username }: Wanted) => {
    const { data, error } = await client.query(document, {
      errorPolicy: 'all',
      fetchPolicy: 'cache-first',
      variables: { username },
    });
    const errors = (error as { graphQLErrors?: Errors } | undefined)?.graphQLErrors;
    return { data, errors, found: hasProfileBeenFound(errors) };
  };

/** Brings a profile before somebody opens it, and tells whether there is one. */
export const prefetchProfile = createPrefetch(GET_PROFILE_DETAILS);

/** Brings only how many follow, and are followed. */
export const prefetchAbonnement = createPrefetch(GET_ABONNEMENT);
