import {
  type ActivityFragment,
  type FullCommentFragment,
  GET_ACTIVITY,
  getPostViewedAttributes,
  useActivityVisit,
} from '@korvane/activities';
import { useMyBaseProfile } from '@korvane/profile';
import { useQuery } from '@korvane/query';
import { Analytics, EVENTS, isNotNullish } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { useState } from 'react';
import { useFeedLanguages } from '../../store/selectors/settings';
import { getOutcome } from './outcome';
import { usePostDetailsComments } from './use-post-details-comments';

/** A post with its comments. Those that lists show below the post come first. */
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
  const { comments = [], refetch: refetchComments, ...list } = usePostDetailsComments(code);
  const activity = data?.activity;
  const latest = activity?.last_comments?.filter(isNotNullish) ?? [];
  return {
    ...list,
    activity,
    comments: useSteadyOrder(latest, comments),
    outcome: getOutcome({ error, isFound: Boolean(activity?.code), loading }),
    refetch() {
      refetchComments();
      return refetch();
    },
  };
};

/**
 * Puts the latest comments first, as lists do. Comments that were rendered keep their order when
 * others become the latest. One that the member writes now is added below the others.
 */
const useSteadyOrder = <Comment extends Pick<FullCommentFragment, 'id' | 'profile'>>(
  latest: Comment[],
  others: Comment[],
) => {
  const myId = useMyBaseProfile()?.id;
  const all = uniqBy([...latest, ...others], ({ id }) => id);
  const [places, setPlaces] = useState<ReadonlyMap<number, 'first' | 'below'>>(new Map());
  const isNew = ({ id }: Comment) => !places.has(id);
  const isFirst = (comment: Comment) =>
    latest.includes(comment) && (places.size === 0 || comment.profile?.id !== myId);
  if (all.some(isNew)) {
    const added = all
      .filter(isNew)
      .map((comment) => [comment.id, isFirst(comment) ? 'first' : 'below'] as const);
    setPlaces(new Map([...added, ...places]));
  }
  const first = [...places].flatMap(([id, place]) =>
    place === 'first' ? all.filter((comment) => comment.id === id) : [],
  );
  return uniqBy([...first, ...others, ...latest], ({ id }) => id);
};
