import type { Account, Session } from '../accounts/account.ts';
import type { Comment, Mark, Post, Reaction, Vote } from '../activities/post.ts';
import type { Analysis } from '../analysis/operations.ts';
import type { Connection } from '../connections/connection.ts';
import type { Flag } from '../flags/flag.ts';
import type { ShortLink } from '../links/short-links.ts';
import type { Mail } from '../mail/outbox.ts';
import type { Decision, Visit } from '../notifications/happening.ts';
import type { NoticeMarks } from '../notifications/notices.ts';
import type { Report } from '../people/moderation.ts';
import type { Block, Follow } from '../people/relations.ts';
import type { Portfolio, Share } from '../portfolios/portfolio.ts';
import type { Upload } from '../uploads/upload.ts';

/**
 * Everything that survives a restart. A new list is declared here and filled in `createSeed`, and
 * that is all: saved data that lack it get what the seed has, and new fields of an account what
 * `createAccount` gives them. What belongs to an account names it in a way that `accountsOf` finds.
 * Only what changes its shape needs a new version and a migration.
 */
export interface State {
  version: number;
  accounts: Account[];
  analyses: Analysis[];
  blocks: Block[];
  bookmarks: Mark[];
  comments: Comment[];
  connections: Connection[];
  decisions: Decision[];
  flags: Flag[];
  follows: Follow[];
  links: ShortLink[];
  mails: Mail[];
  noticeMarks: NoticeMarks[];
  portfolios: Portfolio[];
  posts: Post[];
  reactions: Reaction[];
  reports: Report[];
  /** What members have had among the trending posts. */
  seenPosts: Mark[];
  sessions: Session[];
  shares: Share[];
  uploads: Upload[];
  /** How often instruments were looked at on one day, by symbol. */
  views: { counts: Record<string, number>; day: string };
  visits: Visit[];
  votes: Vote[];
}

export const STATE_VERSION = 3;
