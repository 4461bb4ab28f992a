import { type AdCampaignFragment, AdCampaignFragmentDoc } from '@korvane/gql';
import { useFragmentWhere } from '@korvane/query';

/** The campaign of a sponsored post; undefined until it has loaded. */
export const useAdCampaign = (activity_id: number) =>
  useFragmentWhere<AdCampaignFragment>({
    __typename: 'ADCampaign',
    fragment: AdCampaignFragmentDoc,
    filter: { activity_id },
  }).data;
