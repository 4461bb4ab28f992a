import { useEffect, useEffectEvent } from 'react';
import { useFeatureOnboarding } from '../../../components/feature-tour/use-feature-onboarding';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { POST_CREATION_ONBOARDING_STEPS } from './steps';

/** Begins the tour for whoever has seen none of it yet, on any device. */
export const useStartPostCreationOnboarding = (start: () => void) => {
  const { count, loading } = useFeatureOnboarding({
    category: FeatureOnboarding.POST_CREATION,
    limit: POST_CREATION_ONBOARDING_STEPS.length,
  });
  const isNew = !loading && count === 0;
  // The count stays as it was loaded. Depending on `start` too might begin the tour once more.
  const begin = useEffectEvent(start);
  useEffect(() => {
    if (isNew) begin();
  }, [isNew]);
};
