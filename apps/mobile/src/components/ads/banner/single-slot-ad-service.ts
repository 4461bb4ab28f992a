import {
  AnalyticsEventTrackDocument,
  GetAdBannersDocument,
  type GetAdBannersQuery,
  type GetAdBannersQueryVariables,
} from '@korvane/gql';
import { FOR_SCREENS } from '@korvane/query';
import { Analytics, createId, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import type { UserAnalyticEvent } from '../../../hooks/use-create-event';
import { services } from '../../../store/services';

export type AdRequest = GetAdBannersQueryVariables;
type Campaign = NonNullable<GetAdBannersQuery['banners']>['results'][number];
/** Each answer has its own id, even if it contains the same advertisement. */
export type BannerAd = Campaign & { uniqId: string };

/** After this time, the banner is left out. */
const AD_TIMEOUT_MS = 5000;

/**
 * Holds the advertisement for one place. It stays the same until the user has seen it. Then the
 * next one is loaded in advance. Calls during a request share its answer.
 */
export class SingleSlotAdService {
  private request: AdRequest | undefined;
  private ad: BannerAd | undefined;
  private fetching: Promise<BannerAd | undefined> | undefined;
  private readonly viewed = new WeakSet<BannerAd>();
  private hasFailed = false;

  /** Resolves with undefined if there is none. Never rejects. */
  async getNextAd(request: AdRequest): Promise<BannerAd | undefined> {
    const isSame = isEqual(request, this.request);
    if (isSame && this.ad && !this.viewed.has(this.ad)) return this.ad;
    return (isSame && this.fetching) || this.fetchNewAd(request);
  }

  /** Reports the first view of an advertisement and loads the next one. Ignores further views. */
  async markViewed(
    ad: BannerAd,
    event: UserAnalyticEvent,
    attributes: Record<string, unknown>,
    next: AdRequest,
  ) {
    if (this.viewed.has(ad)) return;
    this.viewed.add(ad);
    Analytics.log(Analytics.EVENTS.AD_VIEWED, attributes);
    try {
      await this.send(event);
    } catch (error) {
      Logger.error(error);
      // Lets the advertisement count when it is seen again.
      this.viewed.delete(ad);
      return;
    }
    await this.getNextAd(next);
  }

  markPressed = (event: UserAnalyticEvent) => this.send(event).catch(Logger.error);

  /** Whether the last request has failed or returned nothing. */
  isLastTimeFailed = () => this.hasFailed;

  private send = (payload: UserAnalyticEvent) =>
    services.graphql.mutate({
      mutation: AnalyticsEventTrackDocument,
      fetchPolicy: 'no-cache',
      variables: { payload },
    });

  private fetchNewAd(request: AdRequest) {
    this.request = request;
    // The previous advertisement was for another page or has been seen.
    this.ad = undefined;
    const fetching = this.fetchAd(request).then((ad) => {
      // A newer request has been sent in the meantime.
      if (this.fetching !== fetching) return undefined;
      this.fetching = undefined;
      this.ad = ad;
      this.hasFailed = !ad;
      return ad;
    });
    this.fetching = fetching;
    return fetching;
  }

  private async fetchAd(variables: AdRequest): Promise<BannerAd | undefined> {
    try {
      const { data } = await services.graphql.query({
        query: GetAdBannersDocument,
        variables,
        fetchPolicy: 'network-only',
        context: { ...FOR_SCREENS, timeLimit: AD_TIMEOUT_MS },
      });
      const campaign = data?.banners?.results[0];
      return campaign?.activity ? { ...campaign, uniqId: createId() } : undefined;
    } catch (error) {
      Logger.error(error);
      return undefined;
    }
  }
}
