import { useSelector } from 'react-redux';
import type { RootState } from '..';
import { getDraftCommentKey } from '../drafts-slice';

export const comments = ({ drafts }: RootState) => drafts.comments;

export const useComment = (code: string, parent?: number | null) =>
  useSelector(comments)[getDraftCommentKey(code, parent)];
