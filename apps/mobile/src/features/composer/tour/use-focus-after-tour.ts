/*
 * Takes the focus from the editor while the tour is visible, and returns it afterwards. The first
 * effect notes in a ref whether the editor has the focus, and the second one acts on that note
 * when the tour appears.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { useFeatureOnboardingContext } from '../../../components/feature-tour/feature-onboarding-context';
import { useNavigation } from '../../../navigation/use-navigation';

/** Whoever was writing when the tour came writes on after it; meanwhile no keyboard covers it. */
export const useFocusAfterTour = () => {
  const editor = useEditorContext();
  const { visible } = useFeatureOnboardingContext();
  const { ifStillHere } = useNavigation();
  const isWriting = useRef(false);

  useEffect(() => {
    const note = (isFocused: boolean) => () => {
      isWriting.current = isFocused;
    };
    const stops = [editor.on('focus', note(true)), editor.on('blur', note(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, [editor]);

  const writeOn = useEffectEvent(() => ifStillHere(editor.focus)());
  useEffect(() => {
    if (!visible || !isWriting.current) return;
    // That the focus must be returned is settled here by returning a cleanup. It doesn't read the
    // ref again, which may be false after this blur.
    editor.blur();
    return () => writeOn();
  }, [editor, visible]);
};
