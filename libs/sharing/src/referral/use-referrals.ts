import { GetReferralDocument } from '@korvane/gql';
import { useQuery } from '@korvane/query';

/** The number of people who signed up with an invitation of this member. */
export const useGetReferrals = () => {
  const { data } = useQuery(GetReferralDocument, { fetchPolicy: 'cache-and-network' });
  return { successInvites: data?.referrals?.accepted_invites ?? 0 };
};
