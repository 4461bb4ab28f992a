import { GetOnboardingDocument } from '@korvane/gql';
import { useCacheSelector, useQueryClient } from '@korvane/query';
import { useEffect } from 'react';
import { isOnboardingFinished, OnboardingStatus } from './redirect-to-onboarding';

/**
 * The first portfolio completes the onboarding. The server does this by itself, so only the cache
 * is updated.
 */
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
