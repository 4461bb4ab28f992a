import { GetReferralDocument } from '@korvane/gql';
import { useQuery } from '@korvane/query';

/** How many have followed an invitation of this member and signed up. */
export const useGetReferrals = () => {
  const { data } = useQuery(GetReferralDocument, { fetchPolicy: 'cache-and-network' });
  return { successInvites: data?.referrals?.accepted_invites ?? 0 };
};
