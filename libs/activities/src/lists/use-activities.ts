import {
  isFetchingMore,
  type QueryClient,
  type QueryOptions,
  useFailedPage,
  useQuery,
} from '@korvane/query';
import { userFeedLanguagesSelector, useUserFeedLanguagesSelector } from '@korvane/settings';
import { nullishItemListToItemList, useDeepMemo } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { GET_ACTIVITIES } from '../documents/activity-list';
import type {
  ActivityFragment,
  GetActivitiesQuery,
  GetActivitiesQueryVariables,
} from '../generated';
import { ACTIVITY } from '../records/activity-fragments';
import { fetchNextPage } from './fetch-next-page';
import { type ActivityListVariables, prepareQueryVariables } from './query-variables';

const STUB_ACTIVITIES: ActivityFragment[] = [];

type ListOptions = Pick<
  QueryOptions<GetActivitiesQuery, GetActivitiesQueryVariables>,
  'onCompleted' | 'onError' | 'skip'
> & {
  variables?: ActivityListVariables;
  /** For a person without settings of their own. */
  defaultLanguages?: readonly string[];
};

/** Posts of one kind, about one instrument or with a hashtag, page by page. */
export const useActivities = ({
  variables: given = {},
  defaultLanguages,
  ...options
}: ListOptions) => {
  const languages = useUserFeedLanguagesSelector(defaultLanguages);
  const variables = useDeepMemo(
    () => prepareQueryVariables(given, { languages }),
    [given, languages],
  );
  const { client, data, previousData, error, loading, networkStatus, queryStatus, ...query } =
    useQuery(GET_ACTIVITIES, {
      ...options,
      variables,
      errorPolicy: 'all',
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
    });
  const list = (data ?? previousData)?.activities;
  const hasMore = list?.hasMore ?? false;
  const length = list?.results?.length ?? 0;
  const fetchingMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(data);

  const fetchMore = async (extra?: Partial<ActivityListVariables>) => {
    if (!hasMore || fetchingMore) return;
    await fetchNextPage({
      offset: extra?.offset ?? length,
      async fetchPage(offset) {
        const page = await watchPage(query.fetchMore({ variables: { ...extra, offset } }));
        return page.data?.activities;
      },
      getList: () => client.readQuery({ query: GET_ACTIVITIES, variables }, true)?.activities,
    });
  };

  return {
    activities: nullishItemListToItemList(list?.results, STUB_ACTIVITIES),
    error,
    fetchMore,
    fetchingMore,
    hasMore,
    isPageFailed,
    initialLoading: queryStatus.initialLoading,
    length,
    loading,
    refetch: query.refetch,
  };
};

interface ListRequest {
  client: QueryClient;
  variables?: ActivityListVariables;
}

const prepareFor = ({ client, variables = {} }: ListRequest) =>
  prepareQueryVariables(variables, { languages: userFeedLanguagesSelector(client) });

export const prefetchActivities = async (request: ListRequest) => {
  await request.client.query(GET_ACTIVITIES, {
    variables: prepareFor(request),
    errorPolicy: 'all',
    fetchPolicy: 'cache-first',
  });
};

/** Puts a post at the head of a list that was loaded before. */
export const addActivityToList = (
  client: QueryClient,
  code: string,
  variables?: ActivityListVariables,
) => {
  const cache = client.getCache();
  const prepared = prepareFor({ client, variables });
  const post = cache.readFragment({
    fragment: ACTIVITY,
    fragmentName: 'Activity',
    id: cache.identify({ __typename: 'Activity', code }),
    variables: { languages: prepared.languages, skipTranslated: prepared.skipTranslated ?? false },
  });
  if (!post) return;
  cache.updateQuery({ query: GET_ACTIVITIES, variables: prepared }, (data) => {
    const list = data?.activities;
    if (!list?.results) return undefined;
    const results = uniqBy([post, ...list.results], (one) => one.code);
    return { activities: { ...list, results } };
  });
};
