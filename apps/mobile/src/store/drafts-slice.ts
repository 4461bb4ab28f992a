import { type BaseAuthState, setMeActionCreator } from '@korvane/auth';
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

/** What somebody was entering when their session ended. */
export interface TransactionFormDraft {
  /** Whose it is; nobody else gets to see it. */
  accountId: string;
  portfolioUuid?: string;
  /** Of the entry that was being corrected. */
  transactionUuid?: string;
  values: Record<string, unknown>;
}

interface DraftsState {
  post: Partial<PostForm> | null;
  comments: Record<string, unknown>;
  transactionForm: TransactionFormDraft | undefined;
}

export const getDraftCommentKey = (code: string, parent?: number | null): string =>
  parent ? `${code}_${parent}` : code;

/** What was written but not sent. */
const slice = createSlice({
  name: 'drafts',
  initialState: { post: null, comments: {}, transactionForm: undefined } as DraftsState,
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
    keepTransactionForm(state, { payload }: PayloadAction<TransactionFormDraft>) {
      state.transactionForm = payload;
    },
    clearTransactionForm(state) {
      state.transactionForm = undefined;
    },
  },
  extraReducers(builder) {
    builder.addCase(setMeActionCreator, (state, { payload }) => {
      if (state.transactionForm?.accountId !== payload.id) state.transactionForm = undefined;
    });
  },
});

/** Of whoever is signed in; a session that the server ended leaves it for the next one. */
export const transactionFormDraftSelector = ({
  auth,
  drafts,
}: {
  auth: BaseAuthState;
  drafts: DraftsState;
}): TransactionFormDraft | undefined =>
  drafts.transactionForm?.accountId === auth.user?.id ? drafts.transactionForm : undefined;

export const { actions } = slice;
export const {
  setPost,
  clearPost,
  setComment,
  clearComment,
  keepTransactionForm,
  clearTransactionForm,
} = actions;
export default slice.reducer;
