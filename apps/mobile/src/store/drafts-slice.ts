import { type BaseAuthState, setMeActionCreator } from '@korvane/auth';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PostForm } from './post-form';

interface CommentPlace {
  /** The code of the post. */
  code: string;
  /** The comment that this one answers, if any. */
  parent?: number | null;
  /**
   * The author. Only this account sees the draft. A guest's draft goes to the next account that
   * signs in.
   */
  accountId?: number;
}

interface CommentDraft extends CommentPlace {
  message: unknown;
}

/** A post that the user has begun. */
export interface PostDraft {
  /** The API recognises by it a post that is sent twice. */
  id: string;
  /**
   * The author. Only this account sees the draft. Without one, the next account that signs in gets
   * it.
   */
  accountId: number | undefined;
  post: PostForm;
  /** Set once the user has sent the post. The draft is kept until the API has all of it. */
  sent?: {
    hashtags: string[];
    /** The codes of equal posts from before the first request to publish it. */
    earlier?: string[];
    /** The code of the published post, whose pictures may still be missing. */
    code?: string;
  };
}

/** The unsaved input of a transaction form that the system or the end of a session has closed. */
export interface TransactionFormDraft {
  /** The author. Only this account sees the draft. */
  accountId: number;
  portfolioUuid?: string;
  /** The transaction that was edited, if any. */
  transactionUuid?: string;
  values: Record<string, unknown>;
}

interface EditPlace {
  /** The author. Only this account sees the changes. */
  accountId: number;
  /** What is edited. */
  key: string;
}

interface DraftsState {
  /** The newest is the last. */
  posts: PostDraft[];
  /** By account, and then by the key of `getDraftCommentKey`. */
  comments: Record<string, Record<string, unknown>>;
  transactionForm: TransactionFormDraft | undefined;
  /**
   * The unsaved changes of published things, while they could be lost. By account, and then by what
   * is edited.
   */
  edits: Record<string, Record<string, object>>;
}

export const getDraftCommentKey = (code: string, parent?: number | null): string =>
  parent ? `${code}_${parent}` : code;

export const GUEST = 'guest';

/** Texts and forms that are written, but not sent. */
const slice = createSlice({
  name: 'drafts',
  initialState: { posts: [], comments: {}, transactionForm: undefined, edits: {} } as DraftsState,
  reducers: {
    setPost(state, { payload }: PayloadAction<PostDraft>) {
      state.posts = [...state.posts.filter(({ id }) => id !== payload.id), payload];
    },
    markAsked({ posts }, { payload }: PayloadAction<{ id: string; earlier: string[] }>) {
      const sent = posts.find(({ id }) => id === payload.id)?.sent;
      if (sent) sent.earlier = payload.earlier;
    },
    markPublished({ posts }, { payload }: PayloadAction<{ id: string; code: string }>) {
      const sent = posts.find(({ id }) => id === payload.id)?.sent;
      if (sent) sent.code = payload.code;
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
    keepEdit({ edits }, { payload }: PayloadAction<EditPlace & { changes: object }>) {
      const { accountId, changes, key } = payload;
      edits[accountId] = { ...edits[accountId], [key]: changes };
    },
    clearEdit({ edits }, { payload: { accountId, key } }: PayloadAction<EditPlace>) {
      delete edits[accountId]?.[key];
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
      for (const draft of state.posts) draft.accountId ??= payload.id;
      const { [GUEST]: written, ...comments } = state.comments;
      if (written)
        state.comments = { ...comments, [payload.id]: { ...comments[payload.id], ...written } };
    });
  },
});

type State = { auth: BaseAuthState; drafts: DraftsState };

const getOwnPosts = ({ auth, drafts }: State) =>
  drafts.posts.filter(({ accountId }) => accountId === auth.user?.id);

/** The post that the composer opens with. */
export const unsentPostSelector = (state: State): PostDraft | undefined =>
  getOwnPosts(state).findLast(({ sent }) => !sent);

/** The next post to send to the API. */
export const sentPostSelector = (state: State): PostDraft | undefined =>
  getOwnPosts(state).find(({ sent }) => sent);

/** The draft of the signed-in account. It is kept when the server ends the session. */
export const transactionFormDraftSelector = ({
  auth,
  drafts,
}: State): TransactionFormDraft | undefined =>
  drafts.transactionForm?.accountId === auth.user?.id ? drafts.transactionForm : undefined;

export const { actions } = slice;
export const {
  setPost,
  markAsked,
  markPublished,
  clearPost,
  setComment,
  clearComment,
  keepEdit,
  clearEdit,
  keepTransactionForm,
  clearTransactionForm,
} = actions;
export default slice.reducer;
