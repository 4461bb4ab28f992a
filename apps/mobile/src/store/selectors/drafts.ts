import { useSelector } from 'react-redux';
import { defaultPost } from '../../pending/post-creation';
import type { RootState } from '..';
import { getDraftCommentKey } from '../drafts-slice';

export const post = ({ drafts }: RootState) => drafts.post;
export const comments = ({ drafts }: RootState) => drafts.comments;

export const usePost = () => ({ ...defaultPost, ...useSelector(post) });
export const useComment = (code: string, parent?: number | null) =>
  useSelector(comments)[getDraftCommentKey(code, parent)];
