/*
 * Shows a small progress ring with a text below it. While there is no error, the text walks
 * through four steps on a timer of its own, independent of the real progress. An error replaces
 * the steps with a message and a retry button and sets the ring back to empty.
 */
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { useAnnouncedOnPhones } from '../../../controls/use-announced';
import { useReviewPeriod } from '../review-period';
import { useTryGetRewindCards } from '../use-rewind-cards';
import { CircularProgress } from './CircularProgress';

type Props = {
  error: string | null;
  /** From 0 to 1. */
  progress: number;
};

const STEPS = [1, 2, 3, 4] as const;
/**
 * With four steps, the last text appears after 12 seconds and then stays.
 */
const STEP_DURATION_MS = 4000;
const TRANSITION_DURATION_MS = 700;

/** Shows the progress while the pictures are generated, or a retry button after an error. */
export const RewindLoading = ({ error, progress }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // Without a period the hook gets an empty object, and fetching then ends before a request is
  // made.
  const retry = useTryGetRewindCards(useReviewPeriod() ?? {});
  // An error or a progress above 1 empties the ring: 0.4 stays 0.4, but 1.2 becomes 0. The ring
  // also gets this as its initial value and has the error as its key, so a new error mounts a new
  // ring that is empty at once instead of running backwards.
  const value = error || progress > 1 ? 0 : progress;
  useAnnouncedOnPhones(error ? t('rewind:loader_failed') : undefined);
  return (
    <View style={styles.page}>
      <CircularProgress
        activeStrokeColor={palette.progressBackgroundDefault}
        activeStrokeWidth={2}
        duration={1000}
        inActiveStrokeColor={palette.progressBarBackground}
        inActiveStrokeWidth={2}
        initialValue={value}
        key={error}
        maxValue={1}
        radius={27}
        value={value}
      />
      {error ? (
        <>
          <Typography.Headline align="center" role="alert" size="large">
            {t('rewind:loader_failed')}
          </Typography.Headline>
          <Button
            color="link"
            iconStart={<RefreshOutlined />}
            onPress={retry}
            size="large"
            type="plaintext"
          >
            {t('rewind:retry')}
          </Button>
        </>
      ) : (
        <Steps />
      )}
    </View>
  );
};

/**
 * The step is the key of the animated view, so a new step mounts a new view that enters while the
 * old one leaves.
 */
const Steps = () => {
  const { t } = useTranslation();
  const [step, setStep] = useState<(typeof STEPS)[number]>(1);
  useEffect(() => {
    // After step 4 nothing is found, and no further timer is started.
    const next = STEPS.find((later) => later > step);
    if (!next) return;
    const timer = setTimeout(() => setStep(next), STEP_DURATION_MS);
    // Stops the pending step when the component goes away, for example because an error has
    // replaced it.
    return () => clearTimeout(timer);
  }, [step]);
  return (
    <View aria-live="polite" style={styles.steps}>
      <Animated.View
        entering={FadeInDown.duration(TRANSITION_DURATION_MS)}
        exiting={FadeOutUp.duration(TRANSITION_DURATION_MS)}
        key={step}
        style={styles.step}
      >
        <Typography.Headline align="center" size="large">
          {t(`rewind:loader_step_${step}`)}
        </Typography.Headline>
      </Animated.View>
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  // The old and the new text are at the same position during the transition.
  steps: { alignSelf: 'stretch', height: 90 },
  step: { position: 'absolute', left: 0, right: 0 },
});
