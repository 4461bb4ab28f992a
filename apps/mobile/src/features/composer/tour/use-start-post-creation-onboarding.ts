import { Source } from '@korvane/delta';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { EditorEvent } from '../../../components/editor/protocol';
import { useNavigation } from '../../../navigation/use-navigation';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { useFeatureOnboardingContext } from './feature-onboarding-context';
import { POST_CREATION_ONBOARDING_STEPS } from './steps';
import { useFeatureOnboarding } from './use-feature-onboarding';

/**
 * Starts the tour if the member has seen none of its steps on any device. If they have typed
 * something by then, it waits for their next visit, because the tour takes the keyboard's focus.
 */
export const useStartPostCreationOnboarding = (start: () => void) => {
  const editor = useEditorContext();
  const hasTyped = useRef(false);
  const { count, error, loading } = useFeatureOnboarding({
    category: FeatureOnboarding.POST_CREATION,
    limit: POST_CREATION_ONBOARDING_STEPS.length,
  });
  useEffect(
    () =>
      editor.on(EditorEvent.CONTENTS_CHANGE, ({ source }) => {
        if (source === Source.USER) hasTyped.current = true;
      }),
    [editor],
  );
  const isNew = !loading && !error && count === 0;
  // An effect event, because a change of `start` must not start the tour again.
  const begin = useEffectEvent(() => {
    if (!hasTyped.current) start();
  });
  useEffect(() => {
    if (isNew) begin();
  }, [isNew]);
  usePauseInWriting();
};

/** Closes the keyboard, which would cover the tour's button, until the tour has ended. */
const usePauseInWriting = () => {
  const editor = useEditorContext();
  const { ifStillHere } = useNavigation();
  const { visible } = useFeatureOnboardingContext();
  const writeOn = useEffectEvent(ifStillHere(editor.focus));
  useEffect(() => {
    if (!visible || !editor.isWriting()) return;
    editor.blur();
    return () => writeOn();
  }, [visible, editor]);
};
