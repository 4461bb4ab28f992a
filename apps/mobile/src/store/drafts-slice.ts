import { type BaseAuthState, setMeActionCreator } from '@korvane/auth';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PostForm } from './post-form';

interface CommentPlace {
  /** Of the post. */
  code: string;
  /** The comment that is answered, if any. */
  parent?: number | null;
  /** Whose it is; nobody else gets to see it. A guest's is that of whoever signs in next. */
  accountId?: number;
}

interface CommentDraft extends CommentPlace {
  message: unknown;
}

/** A post that somebody has begun. */
export interface PostDraft {
  /** By it the API knows a post that it was sent twice. */
  id: string;
  /** Whose it is; nobody else gets to see it. */
  accountId: number | undefined;
  post: PostForm;
  /** Set once it is on its way: it stays here until all of it has arrived. */
  sent?: {
    hashtags: string[];
    /** When the API was asked for the first time to publish it. */
    since?: number;
  };
}

/** What somebody was entering when their session ended. */
export interface TransactionFormDraft {
  /** Whose it is; nobody else gets to see it. */
  accountId: number;
  portfolioUuid?: string;
  /** Of the entry that was being corrected. */
  transactionUuid?: string;
  values: Record<string, unknown>;
}

interface DraftsState {
  /** The latest one last. */
  posts: PostDraft[];
  /** By the account, and then by the place. */
  comments: Record<string, Record<string, unknown>>;
  transactionForm: TransactionFormDraft | undefined;
}

export const getDraftCommentKey = (code: string, parent?: number | null): string =>
  parent ? `${code}_${parent}` : code;

export const GUEST = 'guest';

/** What was written but not sent. */
const slice = createSlice({
  name: 'drafts',
  initialState: { posts: [], comments: {}, transactionForm: undefined } as DraftsState,
  reducers: {
    setPost(state, { payload }: PayloadAction<PostDraft>) {
      state.posts = [...state.posts.filter(({ id }) => id !== payload.id), payload];
    },
    markAsked({ posts }, { payload }: PayloadAction<{ id: string; since: number }>) {
      const sent = posts.find(({ id }) => id === payload.id)?.sent;
      if (sent) sent.since ??= payload.since;
    },
    clearPost(state, { payload }: PayloadAction<string>) {
      state.posts = state.posts.filter(({ id }) => id !== payload);
    },
    setComment({ comments }, { payload }: PayloadAction<CommentDraft>) {
      const { accountId = GUEST, code, message, parent } = payload;
      comments[accountId] = { ...comments[accountId], [getDraftCommentKey(code, parent)]: message };
    },
    clearComment({ comments }, { payload }: PayloadAction<CommentPlace>) {
      const { accountId = GUEST, code, parent } = payload;
      delete comments[accountId]?.[getDraftCommentKey(code, parent)];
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
      const { [GUEST]: written, ...comments } = state.comments;
      if (written)
        state.comments = { ...comments, [payload.id]: { ...comments[payload.id], ...written } };
    });
  },
});

type State = { auth: BaseAuthState; drafts: DraftsState };

const getOwnPosts = ({ auth, drafts }: State) =>
  drafts.posts.filter(({ accountId }) => accountId === auth.user?.id);

/** With which the composer goes on. */
export const unsentPostSelector = (state: State): PostDraft | undefined =>
  getOwnPosts(state).findLast(({ sent }) => !sent);

/** The next one that has to be brought to the API. */
export const sentPostSelector = (state: State): PostDraft | undefined =>
  getOwnPosts(state).find(({ sent }) => sent);

/** Of whoever is signed in; a session that the server ended leaves it for the next one. */
export const transactionFormDraftSelector = ({
  auth,
  drafts,
}: State): TransactionFormDraft | undefined =>
  drafts.transactionForm?.accountId === auth.user?.id ? drafts.transactionForm : undefined;

export const { actions } = slice;
export const {
  setPost,
  markAsked,
  clearPost,
  setComment,
  clearComment,
  keepTransactionForm,
  clearTransactionForm,
} = actions;
export default slice.reducer;
