import type { ApolloCache } from '@korvane/query';
import { ListTracker } from '@korvane/utils';

interface FeedPage {
  /** Codes of its posts. */
  feed: string[];
  /** Codes of the posts that advertise. */
  ads: string[];
  /** How many entries are shown before it. */
  offset?: number;
}

/** What posts have to do with advertisements, which this package doesn't know. */
export interface Advertising {
  injectAdsToFeed(page: FeedPage): string[];
  /** How many were placed and not seen yet. */
  getAdsOffset(): number;
  /** The time in which each counts as seen once. */
  getAdsSession(): string;
  readAdByActivity(
    cache: ApolloCache,
    activityId: number,
  ): { campaign_name?: string | null } | null | undefined;
  adTrackers: { list: ListTracker; viewed: ListTracker };
}

/** A feed without any is nothing but what people write. */
const NONE: Advertising = {
  injectAdsToFeed: ({ feed }) => feed,
  getAdsOffset: () => 0,
  getAdsSession: () => '',
  readAdByActivity: () => null,
  adTrackers: { list: new ListTracker(), viewed: new ListTracker() },
};

let current = NONE;

/** Binds whoever places and counts them; once, before the first feed is asked for. */
export const initAdvertising = (advertising = NONE) => {
  current = advertising;
};

export const getAdvertising = () => current;
