import { FOR_SCREENS, type QueryClient } from '@korvane/query';
import { GET_ABONNEMENT, GET_PROFILE_DETAILS } from '../documents/profiles';

type Errors = readonly { extensions?: Record<string, unknown> }[];
type Response = { status?: number } | undefined;
type Wanted = { client: QueryClient; username: string };

/** The API answers with status 404 when no profile has this username. */
export const hasProfileBeenFound = (errors: Errors = []): boolean =>
  errors.every(({ extensions }) => (extensions?.response as Response)?.status !== 404);

const createPrefetch =
  <Data>(document: Parameters<typeof QueryClient.prototype.query<Data, { username: string }>>[0]) =>
  async ({ client, username }: Wanted) => {
    const { data, error } = await client.query(document, {
      context: FOR_SCREENS,
      errorPolicy: 'all',
      fetchPolicy: 'cache-first',
      variables: { username },
    });
    const errors = (error as { graphQLErrors?: Errors } | undefined)?.graphQLErrors;
    return { data, errors, found: hasProfileBeenFound(errors) };
  };

/** Loads a profile before its screen opens, and returns whether it exists. */
export const prefetchProfile = createPrefetch(GET_PROFILE_DETAILS);

/** Loads only the numbers of followers and followed profiles. */
export const prefetchAbonnement = createPrefetch(GET_ABONNEMENT);
