import type { GetLocaleQuery } from '@korvane/gql';
import { type QueryOptions, useQuery } from '@korvane/query';
import { GET_LOCATION } from './documents/location';

/** Loads the country of the user's internet connection, once. */
export const useFetchLocation = ({
  onCompleted,
}: Pick<QueryOptions<GetLocaleQuery>, 'onCompleted'> = {}) =>
  useQuery(GET_LOCATION, { fetchPolicy: 'cache-first', onCompleted });
