import { useSelector } from 'react-redux';
import type { RootState } from '..';
import { GUEST, getDraftCommentKey } from '../drafts-slice';

const NONE: Record<string, unknown> = {};

/** Those of whoever is here. */
export const comments = ({ auth, drafts }: RootState) =>
  drafts.comments[auth.user?.id ?? GUEST] ?? NONE;

export const useComment = (code: string, parent?: number | null) =>
  useSelector(comments)[getDraftCommentKey(code, parent)];
