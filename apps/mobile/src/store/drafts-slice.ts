import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PostForm } from '../pending/post-creation';

interface CommentPlace {
  /** Of the post. */
  code: string;
  /** The comment that is answered, if any. */
  parent?: number | null;
}

interface CommentDraft extends CommentPlace {
  message: unknown;
}

interface DraftsState {
  post: Partial<PostForm> | null;
  comments: Record<string, unknown>;
}

export const getDraftCommentKey = (code: string, parent?: number | null): string =>
  parent ? `${code}_${parent}` : code;

/** What was written but not sent. */
const slice = createSlice({
  name: 'drafts',
  initialState: { post: null, comments: {} } as DraftsState,
  reducers: {
    setPost(state, { payload }: PayloadAction<Partial<PostForm>>) {
      state.post = payload;
    },
    clearPost(state) {
      state.post = null;
    },
    setComment({ comments }, { payload }: PayloadAction<CommentDraft>) {
      comments[getDraftCommentKey(payload.code, payload.parent)] = payload.message;
    },
    clearComment({ comments }, { payload }: PayloadAction<CommentPlace>) {
      delete comments[getDraftCommentKey(payload.code, payload.parent)];
    },
  },
});

export const { actions } = slice;
export const { setPost, clearPost, setComment, clearComment } = actions;
export default slice.reducer;
