/*
 * Connects the state of the tour with its view. It reads the current step from the context, shows
 * it in a modal over the whole screen, and passes each press of the button back through
 * `completeStep`. While the tour isn't visible it renders nothing, which also closes the modal.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { noop } from 'es-toolkit/function';
import { ScrollView } from 'react-native';
import { FullScreenModal } from '../../../controls/FullScreenModal';
import type { FullScreenModalProps } from '../../../controls/full-screen-modal';
import { runLayoutAnimation } from '../../../navigation/layout-animations';
import { useFeatureOnboardingContext } from './feature-onboarding-context';
import { getButtonText } from './get-button-text';
import { OnboardingView } from './OnboardingView';

type Props = Pick<FullScreenModalProps, 'animationType'> & {
  /** Called by the back button. Does nothing by default: a tour ends with its own button only. */
  onRequestClose?: () => void;
};

/** Shows the current step of the tour above the screen. */
export const OnboardingFlow = ({ animationType = 'fade', onRequestClose = noop }: Props) => {
  const { t } = useTranslation();
  const { activeStep, completeStep, isLast, pagination, visible } = useFeatureOnboardingContext();
  if (!activeStep || !visible) return null;

  // `completeStep` only schedules the next state. `activeStep` and `isLast` still belong to the
  // step whose button was pressed, so at the first of three steps its own `onPress` is called,
  // although the index is about to become 1.
  const goOn = () => {
    completeStep();
    activeStep.onPress?.();
    // Animates the change from one step to the next. After the last one there is no next card to
    // change to.
    if (!isLast) runLayoutAnimation();
  };
  return (
    <FullScreenModal animationType={animationType} label={activeStep.title} onBack={onRequestClose}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.backdrop}
      >
        <OnboardingView
          {...activeStep}
          buttonText={getButtonText({ step: activeStep, isLast, t })}
          onPress={goOn}
          pagination={pagination}
        />
      </ScrollView>
    </FullScreenModal>
  );
};

/**
 * `flexGrow` makes the content at least as high as the backdrop, so that a small card is centred,
 * while a higher one can still grow and scroll.
 */
const styles = RStyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: applyAlpha(CoreColor.BLACK, 0.5) },
  // On a low screen, the button can be scrolled to.
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
