/*
 * Lists, creates, edits and deletes the comments below posts. Existing comments are looked up by
 * id through findComment, so one that is hidden from the reader can be neither answered nor
 * changed. Threads rest on two fields: `parent` is the comment that was answered and `root` the
 * one that began the thread, both null at the top level. Input is checked before the store is
 * changed, and tellOwner is called after the change.
 */
import { fail } from '../api/errors.ts';
import { isTooLong, refuse } from '../api/input.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, SignedIn, Subject } from '../api/subject.ts';
import { tellOwner } from '../people/decisions.ts';
import { checkTags } from '../people/mentions.ts';
import type { State } from '../state/state.ts';
import { type Comment, createContentId } from './post.ts';
import { findPost, type Reader, readerOf } from './reader.ts';
import { COMMENT } from './targets.ts';

const LONGEST_MESSAGE = 10_000;

interface Creation {
  activity: string;
  message: string;
  parent?: number | null;
}

interface Filter extends Page {
  activity?: string | null;
  parent?: number | null;
  /**
   * Only true has an effect; false filters nothing.
   */
  parent__isnull?: boolean | null;
  profile?: string | null;
}

export const commentOperations: Subject = {
  open: {
    getComment({ id }: { id?: number | null }, context) {
      return findComment(id, context);
    },
    /** The position of a comment in its list, from 0. */
    getCommentIndex({ flat, id }: { flat?: boolean | null; id: number }, context) {
      // Fails with 404 for a comment the reader can't see, so the search below doesn't end in -1.
      const comment = findComment(id, context);
      const { parent, post: activity, root } = comment;
      // Picks the list in which the comment appears. If 2 answers 1 and 3 answers 2, comment 3 is
      // at 0 among the answers to 2, but with `flat` at 1 in the whole thread of 1.
      const filter = parent ? { parent: flat ? root : parent } : { activity, parent__isnull: true };
      return listComments(filter, context).indexOf(comment);
    },
    /** The oldest first. If `parent` began a thread, the whole thread is listed. */
    getComments(filter: Filter, context) {
      const found = listComments(filter, context);
      // The count covers all matches, not just the page.
      return { count: found.length, results: pageOf(found, filter) };
    },
  },
  signedIn: {
    createComment({ payload }: { payload: Creation }, context) {
      const { account, clock, store } = context;
      const post = findPost(payload.activity, context);
      // Without a parent the comment starts a thread. A parent that the writer can't see ends in a
      // 404 before the text is checked.
      const answered = payload.parent ? findComment(payload.parent, context) : undefined;
      refuse({
        message: checkMessage(payload.message, context),
        parent: answered && answered.post !== post.code && 'It belongs to another post.',
      });
      // The root is handed down: an answer to top-level comment 5 gets root 5, and if that answer
      // is 8, an answer to it gets parent 8 but still root 5. The language is cut to two letters,
      // so "de-CH" becomes "de".
      const comment: Comment = {
        id: createContentId(),
        created: clock.now().toISOString(),
        deleted: false,
        language: account.language.slice(0, 2),
        message: payload.message.trim(),
        owner: account.id,
        parent: answered?.id ?? null,
        post: post.code,
        root: answered ? (answered.root ?? answered.id) : null,
        translations: {},
      };
      store.change(({ comments }) => comments.push(comment));
      return comment;
    },
    deleteComment({ id }: { id: number }, context) {
      const { account, store } = context;
      const comment = findComment(id, context);
      // The owner of the post may delete any comment below it that they can see, as may the author
      // and moderators.
      const isHost = findPost(comment.post, context).owner === account.id;
      if (comment.owner !== account.id && !isHost && !account.profile?.is_moderator) {
        fail(403, 'This is not your comment.');
      }
      store.change((state) => {
        // A comment with direct answers is only emptied, as removing it would leave them with a
        // parent that doesn't exist. Answers that are themselves deleted shells count here too.
        if (state.comments.some(({ parent }) => parent === id)) {
          Object.assign(comment, { deleted: true, message: '', translations: {} });
        } else {
          state.comments = state.comments.filter((other) => other !== comment);
        }
        // Reactions go in both cases. The type is compared as well, since a post may have the same
        // id.
        state.reactions = state.reactions.filter(
          ({ content_type, object_id }) => content_type !== COMMENT || object_id !== id,
        );
      });
      if (!isHost) {
        tellOwner({ ...decisionOn(comment), action: 'delete' }, context);
      }
      return true;
    },
    updateComment({ id, payload }: { id: number; payload: { message: string } }, context) {
      const comment = findEditable(id, context);
      refuse({ message: checkMessage(payload.message, context) });
      context.store.change(() => {
        comment.message = payload.message.trim();
        // The stored translations belong to the old text.
        comment.translations = {};
      });
      tellOwner({ ...decisionOn(comment), action: 'update' }, context);
      return comment;
    },
  },
};

function decisionOn({ owner, post: code }: Comment) {
  // `code` is that of the post, not of the comment.
  return { code, content_type: 'activitycomment', field: 'message', owner } as const;
}

/**
 * Returns the first complaint, or a falsy value if there is none. The length is measured before
 * trimming, though the trimmed text is stored.
 */
function checkMessage(message: string, { market }: SignedIn) {
  return message.trim() === ''
    ? 'Please write something.'
    : isTooLong(message, LONGEST_MESSAGE) || checkTags(message, market);
}

/**
 * A missing id, an unknown comment, a hidden post and a hidden comment all end in the same 404.
 */
function findComment(id: number | null | undefined, context: ApiContext): Comment {
  const reader = readerOf(context);
  const comment = context.store.state.comments.find((other) => other.id === id);
  const post = comment && context.store.state.posts.find(({ code }) => code === comment.post);
  return comment && post && reader.maySee(post) && isShown(comment, reader, context)
    ? comment
    : fail(404, 'There is no such comment.');
}

/** Authors can change their own texts, and moderators all. */
function findEditable(id: number, context: SignedIn): Comment {
  const { account } = context;
  const comment = findComment(id, context);
  // A deleted comment can't be edited by anyone, moderators included, so an emptied shell doesn't
  // get text again.
  return (comment.owner === account.id || account.profile?.is_moderator) && !comment.deleted
    ? comment
    : fail(403, 'This is not your comment.');
}

function listComments(filter: Filter, context: ApiContext): Comment[] {
  const { activity, parent, profile } = filter;
  const reader = readerOf(context);
  const { comments, posts } = context.store.state;
  // Visibility is worked out once for each post instead of once for each comment.
  const open = new Set(posts.filter(reader.maySee).map(({ code }) => code));
  // Filters that aren't set let everything pass, and those that are set must all match. The stored
  // order is kept, which is why the oldest come first.
  return comments.filter(
    (comment) =>
      open.has(comment.post) &&
      isShown(comment, reader, context) &&
      (!activity || comment.post === activity) &&
      (parent ? [comment.parent, comment.root].includes(parent) : true) &&
      (filter.parent__isnull ? comment.parent === null : true) &&
      (!profile || reader.authorOf(comment)?.profile?.username === profile),
  );
}

/**
 * Whether the comment counts. Comments of deleted, suspended and blocked members don't, nor do
 * answers in threads that a blocked member began.
 */
export function isHeard(comment: Comment, reader: Reader): boolean {
  return reader.authorOf(comment) !== undefined && !reader.isOutOfSight(comment);
}

/** Comments of deleted and suspended accounts are shown without text if they have answers. */
function isShown(comment: Comment, reader: Reader, { store }: ApiContext): boolean {
  // Answers make up for a missing author but not for a blocked one.
  return (
    isHeard(comment, reader) ||
    (!reader.isOutOfSight(comment) && store.derive(listAnswered).has(comment.id))
  );
}

/** The ids of comments with at least one answer of an existing account. */
function listAnswered({ accounts, comments }: State): Set<number | null> {
  // Roots are included, so the first comment of a thread stays even if only a deeper answer has an
  // author who is present. Null gets into the set through top-level comments but equals no id.
  const present = new Set(accounts.filter(({ suspended }) => !suspended).map(({ id }) => id));
  return new Set(
    comments
      .filter(({ deleted, owner }) => !deleted && present.has(owner))
      .flatMap(({ parent, root }) => [parent, root]),
  );
}
