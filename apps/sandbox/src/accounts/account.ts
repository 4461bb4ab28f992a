import { randomInt } from 'node:crypto';
import { createCover } from './cover.ts';
import type { MailedLinks } from './mailed-link.ts';
import { createNotificationSettings, type NotificationSettings } from './notification-settings.ts';
import { createWatchlist, type Watchlist } from './watchlist.ts';

export interface Account {
  id: string;
  /** The number of analyses in the month of the last one. Months are written like "2026-03". */
  analysed: { month: string; count: number };
  /** Accounts at other providers with which the member can sign in. */
  connections: Connection[];
  /** Two letters. */
  country: string;
  /**
   * Multiplies all amounts of the portfolio that others see, so that they can't learn the real
   * ones.
   */
  cover: number;
  created: string;
  currency: string;
  email: string;
  /** Whether the link in the mail to this address was opened. */
  email_confirmed: boolean;
  feed_languages: string[];
  first_name: string;
  landing: 'DASHBOARD' | 'FEED' | 'WATCHLIST' | null;
  language: string;
  last_name: string;
  links: MailedLinks;
  multi_accounts: boolean;
  notifications: NotificationSettings;
  /** Symbols of the instruments about which the member gets notices. */
  notified_of: string[];
  onboarding: Onboarding;
  /** Null for members who only sign in through another provider. */
  password: string | null;
  profile: Profile | null;
  /** Code of the invitation that brought the member. */
  referral: string | null;
  /** The place of the sample among the portfolios. By default, it is the last one. */
  sample_place?: number;
  settings: object;
  /** Set by a moderator. The member can't sign in, and others don't see the profile. */
  suspended: boolean;
  tags: string[];
  tax_rate: number | null;
  taxes_enabled: boolean;
  /** The name of the time zone in which the member's days begin and end. */
  time_zone: string;
  tooltips: Tooltip[];
  watchlist: Watchlist;
}

interface Connection {
  provider: string;
  /** The provider's id of the account, which stays when its e-mail address changes. */
  subject: string;
}

export interface Onboarding {
  goal: string | null;
  /** The last step that was finished. */
  status: string | null;
}

/** What other members see. */
export interface Profile {
  /** An upload, or the path of a picture that the sandbox draws. */
  avatar: string | null;
  background: string | null;
  description: string;
  is_moderator: boolean;
  is_public: boolean;
  username: string;
  verified: boolean;
  website: string | null;
}

export interface Tooltip {
  category: string;
  name: string;
  viewed: boolean;
}

export interface Session {
  account: string;
  created: string;
  /** Only the hash of the token is stored, so that a copy of the file can't be used to sign in. */
  tokenHash: string;
  used: string;
}

declare module '../state/state.ts' {
  interface State {
    accounts: Account[];
    sessions: Session[];
  }
}

/** The location of all requests, because they come from this machine. */
export const LOCALE = { country: 'DE', currency: 'EUR' };

/** The account of a new member. */
export function createAccount(email: string, now: Date, known: Partial<Account> = {}): Account {
  return {
    // Ids of deleted accounts aren't used again.
    id: String(randomInt(10 ** 6, 10 ** 9)),
    ...LOCALE,
    analysed: { count: 0, month: '' },
    connections: [],
    cover: createCover(),
    created: now.toISOString(),
    email,
    email_confirmed: false,
    feed_languages: [known.language ?? 'en'],
    first_name: '',
    landing: null,
    language: 'en',
    last_name: '',
    links: {},
    multi_accounts: false,
    notifications: createNotificationSettings(),
    notified_of: [],
    onboarding: { goal: null, status: null },
    password: null,
    profile: null,
    referral: null,
    settings: {},
    suspended: false,
    tags: [],
    tax_rate: null,
    taxes_enabled: false,
    time_zone: 'Europe/Berlin',
    tooltips: [],
    watchlist: createWatchlist(),
    ...known,
  };
}

export function createProfile(known: Partial<Profile> & { username: string }): Profile {
  return {
    avatar: null,
    background: null,
    description: '',
    is_moderator: false,
    is_public: false,
    verified: false,
    website: null,
    ...known,
  };
}
