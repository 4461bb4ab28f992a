import { fail } from '../api/errors.ts';
import { givenFields, isTooLong, refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { tellOwner } from '../people/decisions.ts';
import { checkMentions } from '../people/mentions.ts';
import { marketOf } from '../portfolios/assets.ts';
import { createCode } from '../portfolios/share-codes.ts';
import { pictureAddress, removeUpload } from '../uploads/uploads.ts';
import { createContentId, createPost, type Media, type Post, type Reaction } from './post.ts';
import { previewLinks } from './previews.ts';
import { findPost } from './reader.ts';
import {
  isRichText,
  listLinks,
  listMentions,
  mentionsIn,
  type RichText,
  readPlainText,
} from './rich-text.ts';
import { POST } from './targets.ts';
import { tradeOf } from './trades.ts';

const KINDS = [
  'GENERAL_QUESTION',
  'INVESTMENT_DECISION',
  'MARKET_OPINION',
  'OPINION',
  'PORTFOLIO_FEEDBACK',
  'SHARED',
];
const LONGEST_TEXT = 20_000;
const MOST_ENTRIES = 50;

interface Input {
  access_type?: string | null;
  data?: object | null;
  description_delta?: unknown;
  isins?: string[] | null;
  preview_links?: string[] | null;
  tags?: string[] | null;
  transaction?: { id?: number | null; covered_amount?: boolean | null } | null;
}

type Creation = Input & { activity_type?: string | null; attached?: string | null };
type Update = Input & { is_time_sensitive?: boolean | null; untrended?: boolean | null };

interface NewMedia {
  activity: string;
  file: string;
}

export const writing: Subject = {
  signedIn: {
    createActivity({ payload }: { payload: Creation }, context) {
      const { account, clock, store } = context;
      const { activity_type = 'GENERAL_QUESTION', attached } = givenFields(payload);
      refuse({
        activity_type: !KINDS.includes(activity_type) && 'Members can’t write posts of this type.',
      });
      const shared = attached ? findPost(attached, context) : undefined;
      refuse({
        attached: shared?.access_type === 'PRIVATE' && 'A private post can’t be shared.',
      });
      const post = createPost({
        id: createContentId(),
        activity_type,
        attached: shared?.code ?? null,
        code: createCode(12),
        created: clock.now().toISOString(),
        language: account.language.slice(0, 2),
        owner: account.id,
      });
      Object.assign(post, readInput(payload, post, context));
      refuse({
        description_delta:
          !shared && readPlainText(post.delta).trim() === '' && 'Please write something.',
      });
      store.change(({ posts }) => posts.push(post));
      return post;
    },
    createMediaActivity({ payload }: { payload: NewMedia }, context): Media {
      const post = findEditable(payload.activity, context);
      pictureAddress(context, payload.file);
      const media = { id: createContentId(), upload: payload.file };
      context.store.change(() => post.media.push(media));
      return media;
    },
    createPreview: ({ urls }: { urls: string[] }, { origin }) => ({
      results: previewLinks(urls, origin),
    }),
    async deleteActivity({ code }: { code: string }, context) {
      const post = findEditable(code, context);
      context.store.change((state) => {
        const isElsewhere = (thing: { post: string }) => thing.post !== code;
        const isOfPost = ({ content_type, object_id }: Reaction) =>
          content_type === POST
            ? object_id === post.id
            : state.comments.some((comment) => comment.id === object_id && comment.post === code);
        state.reactions = state.reactions.filter((reaction) => !isOfPost(reaction));
        state.posts = state.posts.filter((other) => other !== post);
        state.comments = state.comments.filter(isElsewhere);
        state.bookmarks = state.bookmarks.filter(isElsewhere);
        state.seenPosts = state.seenPosts.filter(isElsewhere);
        state.votes = state.votes.filter(isElsewhere);
      });
      tellOwner({ action: 'delete', code, content_type: 'activity', owner: post.owner }, context);
      await removeFiles(post.media, context);
      return true;
    },
    async deleteMediaActivity({ id }: { id?: number | null }, context) {
      const { store } = context;
      const owner = store.state.posts.find(({ media }) => media.some((one) => one.id === id));
      const post = findEditable(owner?.code ?? '', context);
      const removed = post.media.filter((media) => media.id === id);
      store.change(() => {
        post.media = post.media.filter((media) => media.id !== id);
      });
      await removeFiles(removed, context);
      return true;
    },
    pinActivity: ({ code }: { code: string }, context) => pin(code, true, context),
    unpinActivity: ({ code }: { code: string }, context) => pin(code, false, context),
    updateActivity({ code, payload }: { code: string; payload: Update }, context) {
      const post = findEditable(code, context);
      const { is_time_sensitive = post.is_time_sensitive, untrended = post.untrended } =
        givenFields(payload);
      const isModerated =
        is_time_sensitive !== post.is_time_sensitive || untrended !== post.untrended;
      if (isModerated && !context.account.profile?.is_moderator) {
        fail(403, 'Only moderators decide that.');
      }
      const fields = readInput(payload, post, context);
      const isOwn = post.owner === context.account.id;
      const rest = fields.delta && !isOwn ? leaveOutRemoved(post, fields.delta) : {};
      context.store.change(() =>
        Object.assign(post, rest, fields, { is_time_sensitive, untrended }),
      );
      if (fields.delta) {
        const field = 'description';
        tellOwner(
          { action: 'update', code, content_type: 'activity', field, owner: post.owner },
          context,
        );
      }
      return post;
    },
  },
};

/** Authors can change their own texts, and moderators all. */
function findEditable(code: string, context: SignedIn): Post {
  const post = findPost(code, context);
  return post.owner === context.account.id || context.account.profile?.is_moderator
    ? post
    : fail(403, 'This is not your post.');
}

/** Only the fields that were sent, so that an edit doesn't change the others. */
function readInput(input: Input, post: Post, context: SignedIn): Partial<Post> {
  const { access_type, description_delta: delta, isins, preview_links: urls, tags } = input;
  const { data, transaction } = input;
  const market = marketOf(post.owner, context);
  const told = transaction && {
    id: transaction.id ?? post.transaction?.id ?? 0,
    covered: transaction.covered_amount ?? post.transaction?.covered ?? true,
  };
  const isText = isRichText(delta);
  const isTooMany = (list: unknown[] | null | undefined) =>
    (list?.length ?? 0) > MOST_ENTRIES && 'Too many.';
  refuse({
    access_type: !['PRIVATE', 'PUBLIC'].includes(access_type ?? 'PUBLIC') && 'Unknown access type.',
    data: isTooLong(JSON.stringify(data ?? null), LONGEST_TEXT),
    description_delta: isText
      ? isTooLong(JSON.stringify(delta), LONGEST_TEXT) ||
        checkMentions(mentionsIn(delta), context.market)
      : Boolean(delta) && 'This is no valid rich text.',
    isins:
      isTooMany(isins) ||
      (isins?.some((symbol) => !market.find(symbol)) && 'There is no such instrument.'),
    preview_links: isTooMany(urls),
    tags: isTooMany(tags),
    transaction:
      Boolean(told) &&
      !tradeOf({ owner: post.owner, transaction: told ?? null }, context) &&
      'This is not your transaction.',
  });
  return givenWith({
    access_type: access_type as Post['access_type'] | undefined,
    data: data ?? undefined,
    delta: isText ? delta : undefined,
    language: isText ? (post.language ?? context.account.language.slice(0, 2)) : undefined,
    symbols: isins ?? undefined,
    tags: tags ?? undefined,
    transaction: told,
    // The former translations don't match the new text.
    translations: isText ? {} : undefined,
    urls: urls ?? undefined,
  });
}

/**
 * Moderators only send the text. Without this, the preview of a link that they have deleted would
 * stay, and the post on the page of a deleted hashtag.
 */
function leaveOutRemoved({ delta, tags, urls }: Post, text: RichText): Partial<Post> {
  const isLeft = (has: (text: RichText | null) => boolean) => has(text) || !has(delta);
  return {
    tags: tags.filter((tag) => isLeft((one) => listMentions(one, 'hashtag').includes(tag))),
    urls: urls.filter((url) =>
      isLeft((one) => listLinks(one).includes(url) || readPlainText(one).includes(url)),
    ),
  };
}

/** Null counts as a value, so that an attached trade can be removed. */
function givenWith(fields: Partial<Post>): Partial<Post> {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

/** Each member has at most one pinned post. */
function pin(code: string, pinned: boolean, context: SignedIn) {
  const post = findPost(code, context);
  if (post.owner !== context.account.id) {
    fail(403, 'This is not your post.');
  }
  context.store.change(({ posts }) => {
    for (const own of posts.filter(({ owner }) => owner === post.owner)) {
      own.pinned = own === post ? pinned : own.pinned && !pinned;
    }
  });
  return true;
}

async function removeFiles(media: readonly Media[], context: SignedIn) {
  for (const one of media) {
    if ('upload' in one) {
      await removeUpload(context, one.upload);
    }
  }
}
