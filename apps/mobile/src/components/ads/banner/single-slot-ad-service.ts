import {
  AnalyticsEventTrackDocument,
  GetAdBannersDocument,
  type GetAdBannersQuery,
  type GetAdBannersQueryVariables,
} from '@korvane/gql';
import { Analytics, createId, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import type { TrackedEvent } from '../../../hooks/use-create-event';
import { services } from '../../../store/services';

export type AdRequest = GetAdBannersQueryVariables;
type Campaign = NonNullable<GetAdBannersQuery['banners']>['results'][number];
/** Each answer is another advertisement, even if it shows the same. */
export type BannerAd = Campaign & { uniqId: string };

/** After that its place is given up. */
const PATIENCE = 5000;

/**
 * Holds the advertisement for one place. It stays the same until somebody has seen it; then the next
 * one is fetched ahead. Whoever asks while it is on its way gets the same.
 */
export class SingleSlotAdService {
  private request: AdRequest | undefined;
  private ad: BannerAd | undefined;
  private fetching: Promise<BannerAd | undefined> | undefined;
  private readonly viewed = new WeakSet<BannerAd>();
  private hasFailed = false;

  /** Nothing if there is none; it never fails. */
  async getNextAd(request: AdRequest): Promise<BannerAd | undefined> {
    const isSame = isEqual(request, this.request);
    if (isSame && this.ad && !this.viewed.has(this.ad)) return this.ad;
    return (isSame && this.fetching) || this.fetchNewAd(request);
  }

  /** Two pages may show the same one; it counts once, and the one that waits is kept. */
  async markViewed(
    ad: BannerAd,
    event: TrackedEvent,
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
      // The advertisement can be counted when it is seen again.
      this.viewed.delete(ad);
      return;
    }
    await this.getNextAd(next);
  }

  markPressed = (event: TrackedEvent) => this.send(event).catch(Logger.error);

  /** Nothing came of the latest question. */
  isLastTimeFailed = () => this.hasFailed;

  private send = (payload: TrackedEvent) =>
    services.graphql.mutate({
      mutation: AnalyticsEventTrackDocument,
      fetchPolicy: 'no-cache',
      variables: { payload },
    });

  private fetchNewAd(request: AdRequest) {
    this.request = request;
    // The former advertisement was for another page, or is seen.
    this.ad = undefined;
    const fetching = this.fetchAd(request).then((ad) => {
      // Somebody has asked for another one since.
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
        context: { timeLimit: PATIENCE },
      });
      const campaign = data?.banners?.results[0];
      return campaign?.activity ? { ...campaign, uniqId: createId() } : undefined;
    } catch (error) {
      Logger.error(error);
      return undefined;
    }
  }
}
