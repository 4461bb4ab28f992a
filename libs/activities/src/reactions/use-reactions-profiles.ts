/*
 * Loads the reactions to a post or a comment and turns them into profiles with a reaction type.
 * Two queries are declared and one is skipped, depending on the entity, and the rest of the hook
 * works on the active one. Paging compares the loaded results with the server's count, and a
 * failed page leaves the loaded profiles in place.
 */
import { CommunityEntity } from '@korvane/profile';
import { isFetchingMore, isLoading, useFailedPage, useQuery } from '@korvane/query';
import { handleGetSafeDefault, Logger } from '@korvane/utils';
import { GET_ACTIVITY_REACTIONS, GET_COMMENT_REACTIONS } from '../documents/reactions';
import type { GetActivityReactionsQuery } from '../generated';
import { ALL_REACTIONS, isValidReaction } from '../vocabulary/reactions';

type Reaction = NonNullable<GetActivityReactionsQuery['reactions']>['results'][number];

const PAGE = { limit: 10, offset: 0 };
const NO_REACTIONS: Reaction[] = [];

interface ProfilesOptions {
  /** The code of a reaction type. It may be unknown here. */
  selectedReaction: string;
  entityType: CommunityEntity;
  /** The code of a post, or the id of a comment. */
  entity: { code?: string; id?: number };
}

/** The members who have reacted to a post or comment, with paging. */
export const useReactionsProfiles = ({
  selectedReaction,
  entityType,
  entity: { code = '', id = 0 },
}: ProfilesOptions) => {
  const isPost = entityType === CommunityEntity.ACTIVITY;
  // For all reactions the type is `undefined`, so the query isn't narrowed.
  const variables = {
    ...PAGE,
    reaction_type: selectedReaction === ALL_REACTIONS ? undefined : selectedReaction,
  };
  const options = {
    errorPolicy: 'all',
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  } as const;
  // Hooks must run in the same order on each render, so both queries are called and `skip` keeps
  // the other one idle.
  const ofPost = useQuery(GET_ACTIVITY_REACTIONS, {
    ...options,
    variables: { ...variables, code },
    skip: !isPost,
  });
  const ofComment = useQuery(GET_COMMENT_REACTIONS, {
    ...options,
    variables: { ...variables, id },
    skip: isPost,
  });
  const { data, error, fetchMore, loading, networkStatus, refetch } = isPost ? ofPost : ofComment;
  // Before the first answer both sides are 0, so `fetchNext` returns at once.
  const { count = 0, results = NO_REACTIONS } = data?.reactions ?? {};
  const fetchingMore = isFetchingMore(networkStatus);
  const [isPageFailed, watchPage] = useFailedPage(selectedReaction, results.length);
  const fetchNext = async () => {
    // With a count of 23 and pages of 10, the offsets are 10 and 20, and at 23 results nothing
    // more is requested.
    if (fetchingMore || results.length >= count) return;
    // The rejection ends here, so callers needn't catch it. The failure reaches them through
    // `retryPage`.
    await watchPage(fetchMore({ variables: { offset: results.length } })).catch(() => {});
  };

  return {
    profiles: results.flatMap(mapReactionToProfile),
    isLoading: isLoading(networkStatus) || (loading && !data),
    hasFailed: Boolean(error) && !data?.reactions,
    isFetchingMore: fetchingMore,
    fetchMore: fetchNext,
    /** Set if the next page couldn't be loaded. */
    retryPage: isPageFailed ? fetchNext : undefined,
    // Drops the arguments, so a press event can't be taken for query variables.
    refetch: () => refetch(),
  };
};

/** Leaves out deleted profiles. */
const mapReactionToProfile = ({ profile, reaction_type }: Reaction) =>
  profile ? [{ ...profile, reaction: toReactionType(reaction_type) }] : [];

/**
 * An unknown code doesn't remove the member from the list, it only goes through the fallback with
 * `undefined` as its default.
 */
const toReactionType = (code: string) =>
  isValidReaction(code)
    ? code
    : handleGetSafeDefault({
        switchValue: code,
        safeDefault: undefined,
        logger: Logger,
        contextDescription: `Mapping profiles reactions response in ${mapReactionToProfile.name}`,
      });
