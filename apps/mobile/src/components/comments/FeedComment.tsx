import { memo } from 'react';
import { CommentContainer, type CommentContainerProps } from './CommentContainer';

/** The latest comment on a post, shown below the post in a list. */
export const FeedComment = memo((props: CommentContainerProps) => (
  <CommentContainer {...props} isFeed />
));
