import { useEffect, useEffectEvent } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { POST_CREATION_ONBOARDING_STEPS } from './steps';
import { useFeatureOnboarding } from './use-feature-onboarding';

/**
 * Starts the tour if the member has seen none of its steps on any device. If they have started to
 * write by then, it waits for their next visit, because the tour would take the keyboard's focus.
 */
export const useStartPostCreationOnboarding = (start: () => void) => {
  const editor = useEditorContext();
  const { count, loading } = useFeatureOnboarding({
    category: FeatureOnboarding.POST_CREATION,
    limit: POST_CREATION_ONBOARDING_STEPS.length,
  });
  const isNew = !loading && count === 0;
  // An effect event, because a change of `start` must not start the tour again.
  const begin = useEffectEvent(() => {
    if (!editor.isWriting()) start();
  });
  useEffect(() => {
    if (isNew) begin();
  }, [isNew]);
};
