import {
  type ActivityFragment,
  GET_ACTIVITY,
  getPostViewedAttributes,
  useActivityVisit,
} from '@korvane/activities';
import { useQuery } from '@korvane/query';
import { Analytics, EVENTS, isNotNullish } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { useFeedLanguages } from '../../store/selectors/settings';
import { getOutcome } from './outcome';
import { usePostDetailsComments } from './use-post-details-comments';

/** A post with the comments on it: those that lists show beside it come first. */
export const usePostDetails = (code: string) => {
  const visit = useActivityVisit<ActivityFragment>({
    onVisited: (activity) =>
      Analytics.log(EVENTS.POST_DETAILS_VIEWED, getPostViewedAttributes(activity)),
  });
  const { data, error, loading, refetch } = useQuery(GET_ACTIVITY, {
    variables: { code, languages: useFeedLanguages() },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    onCompleted: ({ activity }) => activity && visit(activity),
  });
  const { comments = [], ...list } = usePostDetailsComments(code);
  const activity = data?.activity;
  const latest = activity?.last_comments?.filter(isNotNullish) ?? [];
  return {
    ...list,
    activity,
    comments: uniqBy([...latest, ...comments], ({ id }) => id),
    outcome: getOutcome({ error, isFound: Boolean(activity?.code), loading }),
    refetch,
  };
};
