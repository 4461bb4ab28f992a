/*
 * Turns the written texts into posts and comment drafts. Each post gets an author from the writers
 * and an age from its place in a shuffled order, and its comments then follow it in time, with
 * replies nested to any depth. Posts and their discussions are handled in turn, because both draw
 * on the same writers, whose choices depend on earlier ones. Most other details are drawn with the
 * text as the key, so rewording a text can change its place, code and views.
 */
import type { Market } from '../../market/market.ts';
import { type Comment, createPost, type Post } from '../post.ts';
import { listLinks, listMentions, toRichText, toTaggedText } from '../rich-text.ts';
import { writtenPosts } from '../texts/index.ts';
import type { Language, WrittenComment, WrittenPost, WrittenText } from '../texts/text.ts';
import { chance, sortBy } from './chance.ts';
import { codeOf } from './codes.ts';
import type { Writers } from './writers.ts';

const MINUTE_MS = 60_000;
/**
 * The period that the posts cover. The share passed to ageOf stays below 1, so the oldest post is
 * a little younger than this plus the 12 minutes added there.
 */
const DAYS = 150;

/** Without an id. Ids are assigned in the order of time. */
type Draft<Item> = Omit<Item, 'id'>;
/**
 * Comments have no ids yet, so a reply points to other drafts directly: answers is the comment it
 * replies to, and begins is the one at the top of the thread. Both are undefined for a comment
 * directly below the post.
 */
export type CommentDraft = Draft<Comment> & { answers?: CommentDraft; begins?: CommentDraft };

/** Gives each seeded text an author and a time in the last months. */
export function publish(writers: Writers, now: Date, market: Market) {
  const comments: CommentDraft[] = [];
  // Shuffles the texts by a draw from their wording, so that the age of a post doesn't depend on
  // where it stands in the source lists.
  const order = sortBy(writtenPosts, ({ text }) => chance(text));
  const posts = order.flatMap((written, place): Post[] => {
    const owner = writers.of(written);
    // Without an author the post is dropped together with its comments. Its place in the order
    // stays used, so the other posts keep their age.
    if (!owner) {
      return [];
    }
    // The place becomes a share from 0 to just below 1. The first text is the most recent one, so
    // the posts come out from new to old.
    const created = now.getTime() - ageOf(place / order.length);
    const delta = toRichText(written.text, market.find);
    // The mentions, tags and links are read from the converted text, which is why delta has to be
    // built first. The views are skewed towards small numbers: a draw of 0.5 gives 20 + 900 * 0.25
    // = 245, and the range is 20 to 920.
    const post = createPost({
      id: 0,
      access_type: isForFollowers(owner.profile?.is_public, written) ? 'PRIVATE' : 'PUBLIC',
      activity_type: written.kind,
      code: codeOf(written.text),
      created: new Date(created).toISOString(),
      delta,
      language: written.language,
      media: (written.pictures ?? []).map((drawn) => ({ id: 0, drawn })),
      owner: owner.id,
      symbols: symbolsOf(written, listMentions(delta, 'security')),
      tags: listMentions(delta, 'hashtag'),
      translations: translate(written, (text) => toRichText(text, market.find)),
      urls: listLinks(delta),
      views: Math.round(20 + 900 * chance(written.text, 'views') ** 2),
    });
    comments.push(...discuss(written.comments, post, created));
    return [post];
  });
  return { comments, posts };

  // Writes one level of a discussion and calls itself for the replies to each comment. A draft
  // comes directly before its replies in the result, which isn't sorted by time: a reply to the
  // first comment can be later than the second comment.
  function discuss(
    written: readonly WrittenComment[] = [],
    post: Post,
    since: number,
    answers?: CommentDraft,
  ): CommentDraft[] {
    let time = since;
    // The members who have spoken on this level, starting with the post's owner. Each level has
    // its own list, so someone who commented above can still join in further down.
    const heard = [post.owner];
    return written.flatMap((comment) => {
      const owner = findSpeaker(comment, post, answers, heard);
      // A comment without an author is left out with all its replies, since they would have
      // nothing to answer.
      if (!owner) {
        return [];
      }
      heard.push(owner.id);
      // Time moves on from one comment to the next on the same level, so they keep their written
      // order. Replies start from the time of the comment they answer.
      time += pauseAfter(time, comment.text);
      // For a direct reply, begins falls back to the answered comment itself. Deeper replies
      // inherit it, so the whole thread shares one beginning. The ids in parent and root stay null
      // here, and the links are held by answers and begins.
      const draft: CommentDraft = {
        answers,
        begins: answers?.begins ?? answers,
        created: new Date(time).toISOString(),
        deleted: false,
        language: comment.language,
        message: toTaggedText(comment.text, market.find),
        owner: owner.id,
        parent: null,
        post: post.code,
        root: null,
        translations: translate(comment, (text) => toTaggedText(text, market.find)),
      };
      return [draft, ...discuss(comment.replies, post, time, draft)];
    });
  }

  /**
   * Chooses the author of a comment. A reply is written by the member to whom the answered comment
   * was addressed, if that member speaks the language.
   */
  function findSpeaker(
    comment: WrittenComment,
    post: Post,
    answers: CommentDraft | undefined,
    heard: readonly string[],
  ) {
    // If A posts and B comments, the reply to B goes to A, and the reply to that one goes to B
    // again. A comment directly below the post has no partner, so its author comes from the
    // writers.
    const partner = answers && (answers.answers?.owner ?? post.owner);
    // The partner may speak again although already in the list of those heard, which makes a back
    // and forth possible. The language can be at any position in the member's list, but nobody
    // answers their own comment.
    const isPartner = ({ feed_languages, id }: Writers['all'][number]) =>
      id === partner &&
      id !== answers?.owner &&
      feed_languages.includes(comment.language as Language);
    const others = [...heard, answers?.owner];
    // A partner who is found here bypasses the writers and isn't counted there. Otherwise the ids
    // are turned back into account objects, because the writers compare by identity. An undefined
    // owner in the list matches nobody.
    return (
      writers.all.find(isPartner) ??
      writers.of(
        comment,
        writers.all.filter(({ id }) => others.includes(id)),
      )
    );
  }

  function pauseAfter(time: number, text: string): number {
    // From 3 minutes to almost 7 hours, mostly short: a draw of 0.5 gives 3 + 400 * 0.25 = 103
    // minutes.
    const usual = (3 + 400 * chance(text, 'pause') ** 2) * MINUTE_MS;
    // A pause uses at most a quarter of the time that is left, so a discussion gets closer to now
    // but never reaches it. For a post that is 12 minutes old, the first comment comes after 3
    // minutes. This relies on the post being in the past, which the 12 minutes in ageOf ensure.
    return Math.min(usual, (now.getTime() - time) / 4);
  }
}

/** The age of a post. There are more recent posts than old ones. */
function ageOf(share: number): number {
  // The exponent moves posts towards the present: a share of 0.5 gives 150 * 0.354, or about 53
  // days, so half of the posts fall into the last third of the period.
  return 12 * MINUTE_MS + DAYS * 24 * 60 * MINUTE_MS * share ** 1.5;
}

/** Members with a private profile write more posts for followers only. */
function isForFollowers(isPublic: boolean | undefined, { text }: WrittenText): boolean {
  // An owner without a profile counts as private, because undefined takes the second branch.
  return chance(text, 'access') < (isPublic ? 0.05 : 0.6);
}

/** The instruments of a poll, or the first one that an opinion mentions. */
function symbolsOf({ kind, poll }: WrittenPost, mentioned: readonly string[]): string[] {
  // A poll wins over the kind of post. Other kinds get no symbol even if their text mentions
  // instruments, so a portfolio with three funds isn't listed under the first of them.
  return poll ?? (kind === 'OPINION' ? mentioned.slice(0, 1) : []);
}

/**
 * Keeps the language keys and converts only the texts. The caller chooses the format: posts pass a
 * function for rich text, comments one for tagged text. A text without translations gives an empty
 * object.
 */
function translate<Text>({ translations = {} }: WrittenText, write: (text: string) => Text) {
  return Object.fromEntries(
    Object.entries(translations).map(([language, text]) => [language, write(text)]),
  );
}
