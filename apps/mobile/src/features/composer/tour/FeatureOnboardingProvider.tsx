/*
 * Keeps the state of one tour, namely whether it runs and at which step, and passes it down
 * through a context together with the functions that change it. `start` makes the tour visible
 * once the screen has the focus, `completeStep` moves on, and after the last step it calls `end`.
 * Each step that becomes visible is recorded by its ID.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { FeatureOnboardingContext } from './feature-onboarding-context';
import { type FeatureOnboardingStep, getPagination } from './feature-onboarding-step';
import { useFeatureOnboarding } from './use-feature-onboarding';

export type FeatureTourOptions = {
  category: FeatureOnboarding;
  startOnMount?: boolean;
  onStart?: () => void;
  onEnd?: () => void;
};

type Props = FeatureTourOptions & { steps: readonly FeatureOnboardingStep[]; children: ReactNode };

/** Guides the user through the steps of a tour, and records each step that was seen. */
export const FeatureOnboardingProvider = ({
  category,
  children,
  onEnd,
  onStart,
  startOnMount = false,
  steps,
}: Props) => {
  const isScreenSeen = useIsFocused();
  const [isRunning, setRunning] = useState(startOnMount);
  const [activeIndex, setActiveIndex] = useState(0);
  // Only `complete` is needed here, so the query for the seen steps is skipped.
  const { complete } = useFeatureOnboarding({ category, skip: true });

  // If the user has opened another screen in the meantime, the tour waits until they return.
  const visible = isRunning && isScreenSeen;
  const activeStep = steps[activeIndex] ?? null;
  const totalIndices = steps.length - 1;
  const isLast = activeIndex === totalIndices;

  const start = () => {
    setRunning(true);
    onStart?.();
  };
  const end = () => {
    setRunning(false);
    onEnd?.();
  };
  const completeStep = () => {
    // After the last step the index returns to 0, so that a later start begins at the front. With
    // three steps it goes 0, 1, 2, 0.
    setActiveIndex(isLast ? 0 : activeIndex + 1);
    if (isLast) end();
  };

  // `complete` is a new function at each render. As a dependency, it would make the effect record
  // the step again and again.
  const record = useEffectEvent(complete);
  const activeId = activeStep?.id;
  useEffect(() => {
    if (visible && activeId) record(activeId);
  }, [visible, activeId]);

  useEffect(() => {
    // With `startOnMount` the tour runs from the first render without a call of `start`, so
    // `onStart` is called here instead.
    if (startOnMount) onStart?.();
  }, [startOnMount, onStart]);

  const pagination = activeStep && getPagination(steps, activeStep);
  return (
    <FeatureOnboardingContext
      value={{
        activeIndex,
        activeStep,
        completeStep,
        end,
        isLast,
        pagination,
        start,
        totalIndices,
        visible,
      }}
    >
      {children}
    </FeatureOnboardingContext>
  );
};
