import type { GetLocaleQuery } from '@korvane/gql';
import { type QueryOptions, useQuery } from '@korvane/query';
import { GET_LOCATION } from './documents/location';

/** Where the person is, as far as the server can tell; it is asked once. */
export const useFetchLocation = ({
  onCompleted,
}: Pick<QueryOptions<GetLocaleQuery>, 'onCompleted'> = {}) =>
  useQuery(GET_LOCATION, { fetchPolicy: 'cache-first', onCompleted });
