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

/** Leads through the steps of one tour, and records each one that is seen. */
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
  const { complete } = useFeatureOnboarding({ category, skip: true });

  // Whoever is already on another screen when it begins is led when they come back.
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
    setActiveIndex(isLast ? 0 : activeIndex + 1);
    if (isLast) end();
  };

  const record = useEffectEvent(complete);
  const activeId = activeStep?.id;
  useEffect(() => {
    if (visible && activeId) record(activeId);
  }, [visible, activeId]);

  useEffect(() => {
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
