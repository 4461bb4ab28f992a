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

/** Asks for a review of the application, above the current screen. */
export const AppReviewContainer = () => {
  const [isAsked, setIsAsked] = useState(false);
  const isLoggedIn = useIsLoggedIn();
  const onboarding = useCacheSelector(GetOnboardingDocument, { skip: !isLoggedIn })?.onboarding;
  // The question is only for signed-in members, so it closes when they sign out.
  if (isAsked && !isLoggedIn) setIsAsked(false);

  const askAbout = useEffectEvent(({ mode }: { mode: ReviewMode }) => {
    // New members don't know the application well enough yet.
    if (!isOnboardingFinished(onboarding)) return;
    const reminder = PushReminder.instance();
    // Shows only one question per session. The push reminder can wait until the next start.
    reminder.disable();
    reminder.whenClosed(() => {
      if (mode !== 'rate-only') setIsAsked(true);
      // In a browser there is no app store, so the status must not change.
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
