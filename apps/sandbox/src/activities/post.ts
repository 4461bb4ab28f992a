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
  /** Null for what is written for members: that is the same in every language. */
  language: string | null;
  media: Media[];
  owner: string;
  pinned: boolean;
  source: 'CUSTOM' | 'SYSTEM';
  /** Attached instruments, by their symbols. */
  symbols: string[];
  tags: string[];
  /** One of the owner's own. */
  transaction: { id: number; covered: boolean } | null;
  translations: Translations<RichText>;
  /** Out of what is trending, by a moderator. */
  untrended: boolean;
  /** Addresses that are shown with a preview. */
  urls: string[];
  views: number;
}

export type Translations<Text> = Readonly<Partial<Record<Language, Text>>>;

/** Drawn, or sent by a member. */
export type Media = { id: number } & ({ drawn: Picture } | { upload: string });

export interface Comment {
  id: number;
  created: string;
  /** Its text is gone, but others have answered. */
  deleted: boolean;
  language: string;
  /** With tags for what it mentions. */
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

/** One for each member and thing. */
export interface Reaction {
  id: number;
  content_type: ReactionTarget;
  created: string;
  object_id: number;
  owner: string;
  reaction_type: string;
}

/** What a member has done with a post, by its code. */
export interface Mark {
  created: string;
  owner: string;
  post: string;
}

/** A symbol of the poll. */
export type Vote = Mark & { symbol: string };

declare module '../state/state.ts' {
  interface State {
    bookmarks: Mark[];
    comments: Comment[];
    posts: Post[];
    reactions: Reaction[];
    /** What members have had among the trending posts. */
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

/** Never one that was deleted, which applications may still remember. */
export function createId(): number {
  return randomInt(10 ** 6, 10 ** 9);
}
