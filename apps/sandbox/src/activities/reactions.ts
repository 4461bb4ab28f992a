/*
 * Lists, creates and deletes the reactions of members to posts and comments. Listing and creating
 * look up the target first and fail if the reader may not see its post; deleting doesn't, so it
 * also works when the target is gone. Creating and deleting share the filter isOthers, by which a
 * new reaction takes the place of the member's former one.
 */
import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, SignedIn, Subject } from '../api/subject.ts';
import { reactionsTo } from './echo.ts';
import { createContentId, type Reaction } from './post.ts';
import { findPost, readerOf } from './reader.ts';
import { COMMENT, POST, type ReactionTarget } from './targets.ts';

const TYPES = [
  ':thinking:',
  ':shaka:',
  ':thumbs_up:',
  ':hear-no-evil:',
  ':gorilla:',
  ':loudly-crying-face:',
  ':money-mouth:',
  ':money-with-wings:',
  ':sos:',
  ':face_with_tears_of_joy:',
  ':clown-face:',
  ':skull-and-crossbones:',
  ':rocket:',
  ':red-heart:',
];

/**
 * A field that is null or missing doesn't filter, while an empty list matches nothing.
 */
interface Filter extends Page {
  id__in?: (number | null)[] | null;
  profile?: string | null;
  reaction_type?: string | null;
  reaction_type__in?: (string | null)[] | null;
}

interface Input {
  content_type: string;
  object_id: number;
  reaction_type: string;
}

/** A new reaction of a member replaces the former one. */
export const reactionOperations: Subject = {
  open: {
    getActivityReactions: ({ code, ...filter }: Filter & { code: string }, context) =>
      listReactions(POST, findPost(code, context), filter, context),
    getCommentReactions: ({ id, ...filter }: Filter & { id: number }, context) =>
      listReactions(COMMENT, findTarget(COMMENT, id, context), filter, context),
  },
  signedIn: {
    createReaction({ payload }: { payload: Input }, context) {
      const { content_type, object_id, reaction_type } = payload;
      // Fails for each content type other than POST and COMMENT, which is what makes the cast to
      // ReactionTarget below hold.
      const { id } = findTarget(content_type, object_id, context);
      if (!TYPES.includes(reaction_type)) {
        fail(400, `There is no reaction ${reaction_type}.`);
      }
      const { account, clock, store } = context;
      const reaction: Reaction = {
        id: createContentId(),
        content_type: content_type as ReactionTarget,
        created: clock.now().toISOString(),
        object_id: id,
        owner: account.id,
        reaction_type,
      };
      // The former reaction goes and the new one comes in a single change. The new one is put at
      // the end, because lists are reversed to begin with the newest.
      store.change((state) => {
        state.reactions = [...state.reactions.filter(isOthers(payload, context)), reaction];
      });
      return reaction;
    },
    // Also gives true if there was nothing to delete, so the call can be repeated.
    deleteReactionByContent({ payload }: { payload: Input }, context) {
      context.store.change((state) => {
        state.reactions = state.reactions.filter(isOthers(payload, context));
      });
      return true;
    },
  },
  types: {
    Reaction: {
      profile: (reaction: Reaction, _, context) => readerOf(context).authorOf(reaction),
    },
  },
};

/**
 * Builds a filter that drops just this member's reaction to this target. The content type has to
 * be compared too, because a post and a comment can have the same id: the seeded ones are both
 * numbered from 1.
 */
function isOthers({ content_type, object_id }: Input, { account }: SignedIn) {
  return (reaction: Reaction) =>
    reaction.owner !== account.id ||
    reaction.object_id !== object_id ||
    reaction.content_type !== content_type;
}

function findTarget(content_type: string, id: number, context: ApiContext): { id: number } {
  const { comments, posts } = context.store.state;
  const comment = content_type === COMMENT && comments.find((other) => other.id === id);
  const post = posts.find((other) => (comment ? other.code === comment.post : other.id === id));
  // A comment needs to exist, not be deleted and have a post. Without the check of the comment, an
  // unknown comment id 5 would be answered with post 5.
  if (!post || (content_type !== POST && (!comment || comment.deleted))) {
    return fail(404, 'There is nothing to react to.');
  }
  // Fails if the post is hidden from the reader, so its comments can't be reached by their ids
  // either.
  const seen = findPost(post.code, context);
  return comment || seen;
}

/** The newest first. */
function listReactions(
  content_type: ReactionTarget,
  target: { id: number },
  filter: Filter,
  context: ApiContext,
) {
  const { id__in, profile, reaction_type, reaction_type__in } = filter;
  const reader = readerOf(context);
  const found = reactionsTo(context.store.state, content_type, target)
    .filter((reaction) => reader.authorOf(reaction) && !reader.hasBlocked(reaction))
    .filter((reaction) => !id__in || id__in.includes(reaction.id))
    .filter((one) => !reaction_type || one.reaction_type === reaction_type)
    .filter((one) => !reaction_type__in || reaction_type__in.includes(one.reaction_type))
    .filter((one) => !profile || reader.authorOf(one)?.profile?.username === profile)
    .reverse();
  // Counts all matches, before pageOf takes its part.
  return { count: found.length, results: pageOf(found, filter) };
}
