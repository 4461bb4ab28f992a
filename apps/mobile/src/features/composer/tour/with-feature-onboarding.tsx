/*
 * Wraps a screen in its tour. The wrapper builds the steps in the user's language and gives them
 * to the provider; inside it, Starter decides when to begin, the screen gets its own props, and
 * OnboardingFlow shows the current step.
 */
import {
  getSupportedLang,
  type SupportedLanguage,
  type Translate,
  useTranslation,
} from '@korvane/translations';
import { useTheme } from '@korvane/ui-kit';
import { noop } from 'es-toolkit/function';
import type { ComponentType } from 'react';
import { FeatureOnboardingProvider, type FeatureTourOptions } from './FeatureOnboardingProvider';
import { useFeatureOnboardingContext } from './feature-onboarding-context';
import type { FeatureOnboardingStep } from './feature-onboarding-step';
import { OnboardingFlow } from './OnboardingFlow';

type Options = FeatureTourOptions & {
  getSteps: (
    t: Translate,
    images: ReturnType<typeof useTheme>['images'],
    language: SupportedLanguage,
  ) => FeatureOnboardingStep[];
  /** Calls `start` when the tour should begin. */
  useStartOnboarding?: (start: () => void) => void;
};

/** Adds a tour to a screen. */
export const withFeatureOnboarding = <Props extends object>(
  Component: ComponentType<Props>,
  { getSteps, useStartOnboarding = noop, ...tour }: Options,
) => {
  // A component of its own, because `start` can only be read from the context below the provider.
  // It is created once for each wrapped screen: if it were defined inside the wrapper, React would
  // mount it anew at every render and run its effects again.
  const Starter = () => {
    useStartOnboarding(useFeatureOnboardingContext().start);
    return null;
  };
  return function WithFeatureOnboardingComponent(props: Props) {
    const { t, i18n } = useTranslation();
    const { images } = useTheme();
    const language = getSupportedLang(i18n.language) as SupportedLanguage;
    return (
      <FeatureOnboardingProvider {...tour} steps={getSteps(t, images, language)}>
        <Starter />
        <Component {...props} />
        <OnboardingFlow />
      </FeatureOnboardingProvider>
    );
  };
};
