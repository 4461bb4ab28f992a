/*
 * Turns the filter and paging values a caller gives into variables for a list query. The spread
 * order decides which value wins: the defaults, then the caller's values, then the fields derived
 * from the filter.
 */
import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { includes } from '@korvane/utils';
import type { GetActivitiesQueryVariables } from '../generated';
import { ActivityFilterType } from '../vocabulary/activity-filters';

/** Filters that set the order. All others are types of posts. */
const NON_CUSTOM_FILTERS = Object.values(ActivityFilterType);

/**
 * Applies only if the caller leaves out the key, since an explicit `limit: undefined` would
 * replace it.
 */
const STUB_LIMIT = 5;
const STUB_OFFSET = 0;

/** Types of posts that aren't shown in the discussion of an instrument. */
export const SECURITY_DETAILS_EXCLUDE_ACTIVITY_TYPES: string[] = [
  CustomActivityType.INVESTMENT_DECISION,
  SystemActivityType.BUY_TRANSACTION,
  SystemActivityType.SELL_TRANSACTION,
];

export type ActivityListVariables = Partial<GetActivitiesQueryVariables> & {
  activity_filter?: string;
};

interface Reader {
  languages: string[];
}

export const prepareQueryVariables = (
  { activity_filter: filter, ...variables }: ActivityListVariables,
  { languages }: Reader,
) => ({
  languages,
  limit: STUB_LIMIT,
  offset: STUB_OFFSET,
  ...variables,
  without_results: variables.without_results === true,
  ...(filter && getFilterVariables(filter)),
});

/**
 * A value of `ActivityFilterType` becomes the ordering in lower case and clears `activity_type`.
 * Another string becomes the type, sorted by descending timestamp.
 */
const getFilterVariables = (filter: string) =>
  includes<string, string>(NON_CUSTOM_FILTERS, filter)
    ? { activity_type: undefined, filter, ordering: filter.toLowerCase() }
    : { activity_type: filter, filter, ordering: '-timestamp' };
