import type { ApolloCache } from '@korvane/query';
import { ListTracker } from '@korvane/utils';

interface FeedPage {
  /** Codes of the page's posts. */
  feed: string[];
  /** Codes of the advertising posts. */
  ads: string[];
  /** The number of entries before this page. */
  offset?: number;
}

/**
 * The functions for advertisements in feeds. The application provides them, because this package
 * can't import them.
 */
export interface Advertising {
  injectAdsToFeed(page: FeedPage): string[];
  /** The number of advertisements that were placed but not viewed yet. */
  getAdsOffset(): number;
  /** The id of the advertising session. Each view counts once in a session. */
  getAdsSession(): string;
  readAdByActivity(
    cache: ApolloCache,
    activityId: number,
  ): { campaign_name?: string | null } | null | undefined;
  adTrackers: { list: ListTracker; viewed: ListTracker };
}

/** Used until `initAdvertising` is called: feeds without advertisements. */
const NONE: Advertising = {
  injectAdsToFeed: ({ feed }) => feed,
  getAdsOffset: () => 0,
  getAdsSession: () => '',
  readAdByActivity: () => null,
  adTrackers: { list: new ListTracker(), viewed: new ListTracker() },
};

let current = NONE;

/** Sets the functions for advertisements. Called once, before the first feed is loaded. */
export const initAdvertising = (advertising = NONE) => {
  current = advertising;
};

export const getAdvertising = () => current;
