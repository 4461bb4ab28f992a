import { randomInt } from 'node:crypto';
import type { RichText } from './rich-text.ts';
import type { ReactionTarget } from './targets.ts';
import type { Language, Picture } from './texts/text.ts';

export interface Post {
  id: number;
  access_type: 'PRIVATE' | 'PUBLIC';
  activity_type: string;
  /** Code of the post that this one shares. */
  attached: string | null;
  code: string;
  created: string;
  data: object | null;
  delta: RichText | null;
  is_time_sensitive: boolean;
  /** Null for posts that the system writes, which are the same in every language. */
  language: string | null;
  media: Media[];
  owner: string;
  pinned: boolean;
  source: 'CUSTOM' | 'SYSTEM';
  /** Attached instruments, by their symbols. */
  symbols: string[];
  tags: string[];
  /** A transaction of the author. */
  transaction: { id: number; covered: boolean } | null;
  translations: Translations<RichText>;
  /** Removed from the trending posts by a moderator. */
  untrended: boolean;
  /** Addresses that are shown with a preview. */
  urls: string[];
  views: number;
}

export type Translations<Text> = Readonly<Partial<Record<Language, Text>>>;

/** A picture that the sandbox draws, or one that a member has uploaded. */
export type Media = { id: number } & ({ drawn: Picture } | { upload: string });

export interface Comment {
  id: number;
  created: string;
  /** Its text was deleted, but it has answers. */
  deleted: boolean;
  language: string;
  /** Mentions are written as tags. */
  message: string;
  owner: string;
  /** The comment that it answers. */
  parent: number | null;
  /** Code of the post. */
  post: string;
  /** The comment that began the thread; null for that comment itself. */
  root: number | null;
  translations: Translations<string>;
}

/** Each member has at most one for each post or comment. */
export interface Reaction {
  id: number;
  content_type: ReactionTarget;
  created: string;
  object_id: number;
  owner: string;
  reaction_type: string;
}

/** A mark of a member for a post, by the code of the post. */
export interface Mark {
  created: string;
  owner: string;
  post: string;
}

/** A member's vote for one of the instruments of a poll. */
export type Vote = Mark & { symbol: string };

declare module '../state/state.ts' {
  interface State {
    bookmarks: Mark[];
    comments: Comment[];
    posts: Post[];
    reactions: Reaction[];
    /** The trending posts that members have seen. */
    seenPosts: Mark[];
    votes: Vote[];
  }
}

export function createPost(
  known: Partial<Post> & Pick<Post, 'activity_type' | 'code' | 'created' | 'id' | 'owner'>,
): Post {
  return {
    access_type: 'PUBLIC',
    attached: null,
    data: null,
    delta: null,
    is_time_sensitive: false,
    language: null,
    media: [],
    pinned: false,
    source: 'CUSTOM',
    symbols: [],
    tags: [],
    transaction: null,
    translations: {},
    untrended: false,
    urls: [],
    views: 0,
    ...known,
  };
}

/** Ids of deleted items aren't used again, because applications may have cached them. */
export function createContentId(): number {
  return randomInt(10 ** 6, 10 ** 9);
}
