import {
  type ActivityFragment,
  type FullCommentFragment,
  GET_ACTIVITY,
  GET_COMMENT,
} from '@korvane/activities';
import { CommunityEntity } from '@korvane/profile';
import { useQuery } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useEffect } from 'react';
import { useFeedLanguages } from '../../store/selectors/settings';

/** A post or a comment. */
export type ReactionsEntity = ActivityFragment | FullCommentFragment;

export const isComment = (entity: ReactionsEntity): entity is FullCommentFragment =>
  'message' in entity;

const OPTIONS = {
  errorPolicy: 'all',
  fetchPolicy: 'cache-and-network',
  notifyOnNetworkStatusChange: true,
} as const;

const NOTHING_ASKED =
  'Failed to fetch reaction target entity: both comment id and activity code were not provided. ';

type Options = { activityCode?: string; commentId?: number };

/** What was reacted to: the comment where one is named, else the post. */
export const useReactionsEntityQuery = ({ activityCode = '', commentId = 0 }: Options) => {
  const languages = useFeedLanguages();
  const isOfComment = Boolean(commentId);
  const isNothing = !isOfComment && !activityCode;
  const ofComment = useQuery(GET_COMMENT, {
    ...OPTIONS,
    variables: { id: commentId, languages },
    skip: !isOfComment,
  });
  const ofPost = useQuery(GET_ACTIVITY, {
    ...OPTIONS,
    variables: { code: activityCode, languages },
    skip: isOfComment || isNothing,
  });
  useEffect(() => {
    if (isNothing) Logger.error(NOTHING_ASKED);
  }, [isNothing]);

  const { error, loading, refetch } = isOfComment ? ofComment : ofPost;
  const entity: ReactionsEntity | null | undefined = isOfComment
    ? ofComment.data?.comment
    : ofPost.data?.activity;
  return {
    entityType: isOfComment ? CommunityEntity.COMMENT : CommunityEntity.ACTIVITY,
    entity,
    loading: loading && !entity,
    /** No answer came. What isn't there any more is answered. */
    hasFailed: !entity && Boolean(error?.networkError),
    refetch: () => void refetch(),
  };
};
