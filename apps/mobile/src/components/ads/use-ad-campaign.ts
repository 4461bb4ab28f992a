import { type AdCampaignFragment, AdCampaignFragmentDoc } from '@korvane/gql';
import { useFragmentWhere } from '@korvane/query';

/** Who pays for a post, by its id; nothing until it is known. */
export const useAdCampaign = (activity_id: number) =>
  useFragmentWhere<AdCampaignFragment>({
    __typename: 'ADCampaign',
    fragment: AdCampaignFragmentDoc,
    filter: { activity_id },
  }).data;
