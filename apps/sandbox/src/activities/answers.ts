/*
 * Computes the fields of posts, comments and media that aren't stored but depend on the rest of
 * the state, on the arguments or on who is reading. A resolver gets the stored object, its
 * arguments and the context; many of them ask readerOf for the reader and then scan the lists in
 * the store's state. Fields that posts and comments share come from one factory, called once for
 * each kind of target. The two comment counts and the latest comments go through one filter, so
 * they agree on which comments exist for this reader.
 */
import type { ApiContext, Subject } from '../api/subject.ts';
import { isReported } from '../people/moderation.ts';
import { marketOf } from '../portfolios/assets.ts';
import { fitInto, type ThumbnailConfig } from '../uploads/thumbnails.ts';
import { uploadAddress } from '../uploads/uploads.ts';
import { isHeard } from './comments.ts';
import { reactionsTo } from './echo.ts';
import { listSymbols } from './lists.ts';
import { drawnImage, type Image } from './pictures/pictures.ts';
import type { Comment, Mark, Media, Post, Translations } from './post.ts';
import { previewLinks } from './previews.ts';
import { readerOf } from './reader.ts';
import { listTags, readPlainText } from './rich-text.ts';
import { COMMENT, POST, type ReactionTarget } from './targets.ts';
import type { Language } from './texts/text.ts';
import { readTrade } from './trades.ts';

/**
 * Entries may be null; translate passes over them.
 */
interface InLanguages {
  languages: (string | null)[];
}

/** Fields of posts and comments that are computed for each answer. */
export const answers: Subject = {
  types: {
    Activity: {
      ...answersOf(POST),
      // Gives null both when the attached post is gone and when the reader may not see it, so the
      // answer doesn't tell the two cases apart.
      attached({ attached }: Post, _, context) {
        const post = context.store.state.posts.find(({ code }) => code === attached);
        return post && readerOf(context).maySee(post) ? post : null;
      },
      bookmarked: (post: Post, _, context) =>
        isMarked(post, context.store.state.bookmarks, context),
      // Counts answers as well as comments at the top level, unlike the next field, which counts
      // only comments without a parent.
      count_comments: (post: Post, _, context) => countable(post, context).length,
      count_top_comments: (post: Post, _, context) =>
        countable(post, context).filter(({ parent }) => parent === null).length,
      count_views: ({ views }: Post) => views,
      data: readData,
      description: ({ delta }: Post) => readPlainText(delta),
      description_delta: ({ delta }: Post) => delta,
      // The two newest top-level comments, the newest first. This relies on createComment adding
      // to the end of the list: of A, B and C, the answer is C, B.
      last_comments: (post: Post, _, context) =>
        countable(post, context)
          .filter(({ parent }) => parent === null)
          .slice(-2)
          .reverse(),
      preview_links: ({ urls }: Post, _, { origin }) => ({ results: previewLinks(urls, origin) }),
      // Undefined if the reader hasn't voted on this post. Without an account the id is undefined
      // and equals no owner.
      profile_vote: ({ code }: Post, _, context) =>
        context.store.state.votes.find(
          ({ owner, post }) => post === code && owner === readerOf(context).account?.id,
        )?.symbol,
      // Normally only the attached instruments; with allTypes also those mentioned in the text.
      // The market is chosen by the owner of the post, not by the reader.
      securities(post: Post, { allTypes }: { allTypes?: boolean | null }, context) {
        const market = marketOf(post.owner, context);
        return (allTypes ? listSymbols(post) : post.symbols).map((isin) => ({
          instrument: market.find(isin),
          isin,
        }));
      },
      tags: ({ tags }: Post) => tags.map((name) => ({ name })),
      transaction: (post: Post, _, context) => readTrade(post, readerOf(context), context),
      translated: (post: Post, { languages }: InLanguages) =>
        translate(post.language, post.translations, languages),
      // Instruments without votes are left out, and the rest keep the order of the post's symbols.
      // With symbols A and B and two votes for A, the answer is a single entry with count 2.
      votes({ code, symbols }: Post, _, { store }) {
        const votes = store.state.votes.filter(({ post }) => post === code);
        return symbols.flatMap((isin) => {
          const count = votes.filter(({ symbol }) => symbol === isin).length;
          return count > 0 ? { count, isin } : [];
        });
      },
    },
    ActivityComment: {
      ...answersOf(COMMENT),
      activity: ({ post }: Comment) => post,
      // An answer matches by its parent or by the root of its thread. If 2 answers 1 and 3 answers
      // 2, comment 1 counts both, since 3 has root 1, while comment 2 counts only 3.
      count_children: ({ id }: Comment, _, context) => {
        const reader = readerOf(context);
        return context.store.state.comments.filter(
          (other) =>
            [other.parent, other.root].includes(id) && !other.deleted && isHeard(other, reader),
        ).length;
      },
      // A comment whose author is gone is reported as deleted although its stored flag is still
      // false.
      deleted: (comment: Comment, _, context) => comment.deleted || isOrphan(comment, context),
      // The text is withheld only in the answer and stays in the store, so it shows again once the
      // author can be found again.
      message: (comment: Comment, _, context) =>
        isOrphan(comment, context) ? '' : comment.message,
      tags: ({ message }: Comment) => listTags(message).map((name) => ({ name })),
      translated: (comment: Comment, { languages }: InLanguages, context) =>
        isOrphan(comment, context)
          ? null
          : translate(comment.language, comment.translations, languages),
    },
    ActivityMedia: {
      file: (media: Media, _, context) => imageOf(media, context).url,
      thumbnails: (media: Media, { configs }: { configs?: ThumbnailConfig[] }, context) =>
        fitInto(imageOf(media, context), configs),
    },
  },
};

/** Fields that posts and comments have in common. */
function answersOf(kind: ReactionTarget) {
  // The resolvers keep `kind`, because reactions to posts and to comments share one list and an id
  // alone doesn't say which of them is meant.
  return {
    profile: (thing: { owner: string }, _: unknown, context: ApiContext) =>
      readerOf(context).authorOf(thing),
    // Only the reader's own reactions; the list is empty without an account.
    profile_reactions(thing: { id: number }, _: unknown, context: ApiContext) {
      const { account } = readerOf(context);
      return reactionsTo(context.store.state, kind, thing).filter(
        ({ owner }) => owner === account?.id,
      );
    },
    reactions(thing: { id: number }, _: unknown, { store }: ApiContext) {
      // Groups keep the order in which their type first occurs. Reactions of types A, B, A become
      // A with count 2, then B with count 1; the count is the length of the group.
      const kinds = Map.groupBy(
        reactionsTo(store.state, kind, thing),
        ({ reaction_type }) => reaction_type,
      );
      return Array.from(kinds, ([reaction_type, { length: count }]) => ({ count, reaction_type }));
    },
    reported(thing: { id: number } & ({ code: string } | object), _: unknown, context: ApiContext) {
      // Posts are looked up by code and comments by id. Comments have no `code`, so its presence
      // tells the two apart.
      const name = 'code' in thing ? thing.code : thing.id;
      return isReported(kind, name, readerOf(context).account, context.store.state);
    },
  };
}

/** The author was suspended or has deleted the account. */
const isOrphan = (comment: Comment, context: ApiContext) => !readerOf(context).authorOf(comment);

/**
 * Leaves out deleted comments, even those that were kept as empty shells for their answers and
 * that getComments can still list.
 */
function countable({ code }: Post, context: ApiContext): Comment[] {
  const reader = readerOf(context);
  return context.store.state.comments.filter(
    (comment) => comment.post === code && !comment.deleted && isHeard(comment, reader),
  );
}

function isMarked({ code }: Post, marks: readonly Mark[], context: ApiContext): boolean {
  const { account } = readerOf(context);
  return marks.some(({ owner, post }) => post === code && owner === account?.id);
}

/** Adds the figures of the trade to a post that the system has written about it. */
function readData(post: Post, _: unknown, context: ApiContext) {
  // Only posts written by the system are looked up as trades; others keep their own data
  // unchanged, as do system posts without a readable trade.
  const trade = post.source === 'SYSTEM' ? readTrade(post, readerOf(context), context) : null;
  if (!trade) {
    return post.data;
  }
  const { gains, price, price_currency, security_name } = trade;
  // The figures come last, so they win over entries of the same name in the stored data.
  return { ...post.data, gains, price, price_currency, security_name };
}

/**
 * The translation into the first of these languages that is available; null if the text is already
 * in one of them.
 */
function translate<Text>(
  source_lang: string | null,
  translations: Translations<Text>,
  languages: InLanguages['languages'],
) {
  // The order of the requested languages decides. For a German text with English and French
  // translations, [it, en] gives English, but [en, de] gives null, because the reader also accepts
  // the original.
  const target_lang = languages.find((language) => translations[language as Language]);
  return !source_lang || !target_lang || languages.includes(source_lang)
    ? null
    : { source_lang, target_lang, translated_content: translations[target_lang as Language] };
}

function imageOf(media: Media, { origin, store }: ApiContext): Image {
  if ('drawn' in media) {
    return drawnImage(origin, media.drawn, media.id);
  }
  // The upload is needed only for its size. If it isn't found, the address is still built from the
  // id in the media.
  const upload = store.state.uploads.find(({ id }) => id === media.upload);
  // Pictures of unknown size get the size of a photograph.
  const { height, width } = upload?.size ?? { height: 960, width: 1280 };
  return { height, url: uploadAddress(origin, media.upload), width };
}
