import { useIsLoggedIn } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { requestRating } from '@korvane/platform';
import { useCacheSelector } from '@korvane/query';
import { useEffect, useEffectEvent, useState } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { isOnboardingFinished } from '../../navigation/redirect-to-onboarding';
import { PushReminder } from '../push/push-reminder';
import { AppReview, type ReviewMode } from './app-review';
import { rate } from './rate';

const LazyQuestion = makeLazyComponent(async () => {
  const { ReviewQuestion } = await import('./ReviewQuestion');
  return ReviewQuestion;
});

/** Asks over whichever screen is open what somebody thinks of the application. */
export const AppReviewContainer = () => {
  const [isAsked, setIsAsked] = useState(false);
  const isLoggedIn = useIsLoggedIn();
  const onboarding = useCacheSelector(GetOnboardingDocument, { skip: !isLoggedIn })?.onboarding;
  // The question is about the time spent here as a member, which is over.
  if (isAsked && !isLoggedIn) setIsAsked(false);

  const askAbout = useEffectEvent(({ mode }: { mode: ReviewMode }) => {
    // Whoever is just getting to know the application can't tell yet.
    if (!isOnboardingFinished(onboarding)) return;
    const reminder = PushReminder.instance();
    // One question is enough; the other one has time until the next start.
    reminder.disable();
    reminder.whenClosed(() => {
      if (mode !== 'rate-only') setIsAsked(true);
      // A browser has no store, and nothing was asked.
      else if (requestRating) rate(false);
    });
  });
  useEffect(() => {
    const { events } = AppReview.instance();
    const ask = (question: { mode: ReviewMode }) => askAbout(question);
    events.on('open', ask);
    return () => events.off('open', ask);
  }, []);
  return isAsked && <LazyQuestion />;
};
