import type { ActivityFragment } from '@korvane/activities';
import { CommunityEntity } from '@korvane/profile';
import { isTemporaryFailure, useQuery } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useEffect } from 'react';
import { useFeedLanguages } from '../../store/selectors/settings';
import { type ActivityQueryQuery, type CommentQueryQuery, graphql } from './generated';

export const ACTIVITY_QUERY = graphql(`
  query ($code: String!) {
    entity: getActivity(code: $code) {
      id
      ...BaseActivity
      reactions {
        reaction_type
        count
      }
    }
  }
`);

const COMMENT_QUERY = graphql(`
  query ($id: Int, $languages: [String]!, $skipTranslated: Boolean = false) {
    entity: getComment(id: $id) {
      ...BaseComment
      reactions {
        reaction_type
        count
      }
    }
  }
`);

type Comment = NonNullable<CommentQueryQuery['entity']>;
/** This query doesn't load the original of a shared post. */
export type ReactedPost = NonNullable<ActivityQueryQuery['entity']> &
  Partial<Pick<ActivityFragment, 'reposted'>>;
/** A post or a comment. */
export type ReactionsEntity = Comment | ReactedPost;

export const isComment = (entity: ReactionsEntity): entity is Comment => 'message' in entity;

const OPTIONS = {
  errorPolicy: 'all',
  fetchPolicy: 'cache-and-network',
  notifyOnNetworkStatusChange: true,
} as const;

const MISSING_PARAMETERS =
  'Failed to fetch reaction target entity: both comment id and activity code were not provided. ';

type Options = { activityCode?: string; commentId?: number };

/** Loads the comment if an ID is given, otherwise the post. */
export const useReactionsEntityQuery = ({ activityCode = '', commentId = 0 }: Options) => {
  const languages = useFeedLanguages();
  const isOfComment = Boolean(commentId);
  const isNothing = !isOfComment && !activityCode;
  const ofComment = useQuery(COMMENT_QUERY, {
    ...OPTIONS,
    variables: { id: commentId, languages },
    skip: !isOfComment,
  });
  const ofPost = useQuery(ACTIVITY_QUERY, {
    ...OPTIONS,
    variables: { code: activityCode },
    skip: isOfComment || isNothing,
  });
  useEffect(() => {
    if (isNothing) Logger.error(MISSING_PARAMETERS);
  }, [isNothing]);

  const { data, error, loading, refetch } = isOfComment ? ofComment : ofPost;
  const entity: ReactionsEntity | null | undefined = data?.entity;
  return {
    entityType: isOfComment ? CommunityEntity.COMMENT : CommunityEntity.ACTIVITY,
    entity,
    loading: loading && !entity,
    /** A missing post or comment doesn't count as a failure. */
    hasFailed: isTemporaryFailure(error),
    refetch: () => void refetch(),
  };
};
