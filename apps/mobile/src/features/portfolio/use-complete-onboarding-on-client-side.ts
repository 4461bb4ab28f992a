import { GetOnboardingDocument } from '@korvane/gql';
import { useCacheSelector, useQueryClient } from '@korvane/query';
import { useEffect } from 'react';
import { isOnboardingFinished, OnboardingStatus } from '../../navigation/redirect-to-onboarding';

/** The first portfolio ends the onboarding. The server knows by itself; here, the cache is told. */
export const useCompleteOnboardingOnClientSide = (hasPortfolio: boolean) => {
  const queryClient = useQueryClient();
  const answer = useCacheSelector(GetOnboardingDocument);
  const isLate = hasPortfolio && answer && !isOnboardingFinished(answer.onboarding);
  useEffect(() => {
    if (!isLate) return;
    queryClient.getCache().writeQuery({
      query: GetOnboardingDocument,
      data: {
        onboarding: { __typename: 'Onboarding', status: OnboardingStatus.COMPLETE },
      } as never,
    });
  }, [isLate, queryClient]);
};
