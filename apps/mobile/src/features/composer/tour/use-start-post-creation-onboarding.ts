import { useEffect, useEffectEvent } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { POST_CREATION_ONBOARDING_STEPS } from './steps';
import { useFeatureOnboarding } from './use-feature-onboarding';

/**
 * Begins the tour for whoever has seen none of it yet, on any device. Whoever writes already when
 * that is known isn't interrupted, since the tour would swallow their next letters: they are led on
 * their next visit.
 */
export const useStartPostCreationOnboarding = (start: () => void) => {
  const editor = useEditorContext();
  const { count, loading } = useFeatureOnboarding({
    category: FeatureOnboarding.POST_CREATION,
    limit: POST_CREATION_ONBOARDING_STEPS.length,
  });
  const isNew = !loading && count === 0;
  // The count stays as it was loaded. Depending on `start` too might begin the tour once more.
  const begin = useEffectEvent(() => {
    if (!editor.isWriting()) start();
  });
  useEffect(() => {
    if (isNew) begin();
  }, [isNew]);
};
