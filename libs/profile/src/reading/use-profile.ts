/*
 * Loads a profile through two parallel queries, one for its details and one for additional
 * metrics. What is returned grows with each answer, whereas `onCompleted` waits until a ref holds
 * both.
 */
import { type QueryError, useQuery } from '@korvane/query';
import { toMerged } from 'es-toolkit/object';
import { useRef } from 'react';
import { GET_PROFILE_DETAILS, GET_PROFILE_DETAILS_ADDITIONAL_METRICS } from '../documents/profiles';
import type {
  GetProfileDetailsQuery as Details,
  GetProfileDetailsAdditionalMetricsQuery as Metrics,
} from '../generated';
import { getProfileDetails } from './profile-metrics';

interface Options {
  variables: { username: string };
  skip?: boolean;
  /**
   * Called when both queries have been answered, with their merged data and the details read from
   * it.
   */
  onCompleted?: (data: Details & Metrics, details: ReturnType<typeof getProfileDetails>) => void;
  onError?: (error: QueryError) => void;
}

interface Answers {
  username: string;
  core?: Details;
  additional?: Metrics;
}

/** A profile, and whether it has posts, a portfolio and a watchlist. */
export const useProfile = ({ onCompleted, onError, skip, variables }: Options) => {
  const { username } = variables;
  // A ref, because collecting an answer needs no render of its own.
  const answers = useRef<Answers>({ username });

  const take = (answer: Partial<Answers>) => {
    // Answers for another username are dropped, so the details of one profile are never merged
    // with the metrics of the next.
    const known = answers.current.username === username ? answers.current : { username };
    answers.current = { ...known, ...answer };
    const { additional, core } = answers.current;
    // Both answers stay in the ref, so a later answer to either query calls `onCompleted` again.
    if (additional && core) {
      onCompleted?.(toMerged(core, additional), getProfileDetails(core, additional));
    }
  };

  const options = {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    skip,
    variables,
  } as const;
  const details = useQuery(GET_PROFILE_DETAILS, {
    ...options,
    onCompleted: (core) => take({ core }),
    onError,
  });
  // The profile doesn't wait for these metrics: `error`, `loading` and `refetch` belong to the
  // details query alone.
  const metrics = useQuery(GET_PROFILE_DETAILS_ADDITIONAL_METRICS, {
    ...options,
    onCompleted: (additional) => take({ additional }),
  });

  return {
    ...getProfileDetails(details.data, metrics.data),
    /** Also set when no profile has this username. */
    error: details.error,
    initialLoading: details.queryStatus.initialLoading,
    loading: details.loading,
    refetch: details.refetch,
  };
};
