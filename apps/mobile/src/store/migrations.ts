import { createId } from '@korvane/utils';
import { omitBy, pickBy } from 'es-toolkit/object';
import { isEmptyObject, isPlainObject, isString } from 'es-toolkit/predicate';
import { GUEST } from './drafts-slice';

export const MIGRATION_VERSION = 12;

type Slice = Record<string, unknown>;
/** The stored slices. A damaged one is missing. */
export type StoredState = Record<string, Slice | undefined>;
type Migration = (state: StoredState) => StoredState;

/** A migration of one slice. Does nothing if the slice is missing. */
const change =
  (name: string, edit: (slice: Slice) => Slice): Migration =>
  (state) => {
    const slice = state[name];
    return slice ? { ...state, [name]: { ...slice, ...edit(slice) } } : state;
  };

/** By the version that each migration leads to. */
export const persistMigrations: Record<number, Migration> = {
  5: change('tracking', ({ isAppReviewed }) => ({
    appReviewStatus: isAppReviewed === true ? 'reviewed' : null,
  })),
  7: change('settings', ({ returnType }) => ({ portfolioChartType: returnType })),
  8: change('tracking', ({ pushReminderDisabled }) => ({
    pushReminder: { opens: pushReminderDisabled === true ? 2 : 0 },
  })),
  9: change('tracking', ({ opens }) => ({
    pushReminder: {
      sources: { social_push_opt_in: { opens }, portfolio_push_opt_in: { opens } },
    },
  })),
  11: change('tracking', () => ({ dynamicSharing: {} })),
};

/** Runs all migrations from the stored version to the current one. */
export const migrate = (state: StoredState): StoredState => {
  const from = Number(state._persist?.version ?? 0);
  return Object.entries(persistMigrations)
    .filter(([version]) => Number(version) > from)
    .reduce((lifted, [, step]) => step(lifted), assignDrafts(state));
};

/**
 * Earlier releases stored a single post, and comments only by their place. These drafts go to the
 * account that is signed in, or to the next one. Such a state can have the current version.
 */
const assignDrafts: Migration = (state) => {
  const { auth, drafts } = state;
  const { post, posts, ...rest } = drafts ?? {};
  const comments = (isPlainObject(rest.comments) ? rest.comments : {}) as Record<string, Slice>;
  const found = pickBy(comments, isComment);
  if (!post && isEmptyObject(found)) return state;
  const { id: accountId } = (auth?.user ?? {}) as { id?: number };
  const owner = accountId ?? GUEST;
  const others = Array.isArray(posts) ? posts : [];
  return {
    ...state,
    drafts: {
      ...rest,
      posts: post ? [{ id: createId(), accountId, post }, ...others] : others,
      comments: { ...omitBy(comments, isComment), [owner]: { ...comments[owner], ...found } },
    },
  };
};

/** Whether this is the draft of a comment, and not all drafts of an account. */
const isComment = (drafts: unknown) => isPlainObject(drafts) && isString(drafts.message);
