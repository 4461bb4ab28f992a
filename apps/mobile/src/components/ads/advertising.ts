import type { Advertising } from '@korvane/activities';
import { type AdCampaignFragment, AdCampaignFragmentDoc } from '@korvane/gql';
import type { QueryClientCache } from '@korvane/query';
import { adSession, adTrackers, getAdsOffset } from './ad-trackers';
import { injectAdsToFeed } from './inject-ads-to-feed';

/** What feeds need to know about advertisements. */
export const advertising: Advertising = {
  adTrackers,
  getAdsOffset,
  getAdsSession: () => adSession.get(),
  injectAdsToFeed,
  readAdByActivity: (cache, activity_id) =>
    (cache as QueryClientCache).readFragmentWhere<AdCampaignFragment>({
      fragment: AdCampaignFragmentDoc,
      filter: { activity_id },
    })[0],
};
