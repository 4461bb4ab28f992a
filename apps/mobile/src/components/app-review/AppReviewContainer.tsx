import { requestRating } from '@korvane/platform';
import { type ComponentType, useEffect, useState } from 'react';
import { PushReminder } from '../push/push-reminder';
import { AppReview, type ReviewMode } from './app-review';
import { rate } from './rate';

/** Asks over whichever screen is open what somebody thinks of the application. */
export const AppReviewContainer = () => {
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    const { events } = AppReview.instance();
    const ask = ({ mode }: { mode: ReviewMode }) => {
      const reminder = PushReminder.instance();
      // One question is enough; the other one has time until the next start.
      reminder.disable();
      reminder.whenClosed(() => {
        if (mode !== 'rate-only') setIsAsked(true);
        // A browser has no store, and nothing was asked.
        else if (requestRating) rate(false);
      });
    };
    events.on('open', ask);
    return () => events.off('open', ask);
  }, []);
  return isAsked && <LazyQuestion />;
};

/** Its code runs when it is first needed. */
const LazyQuestion = () => {
  const Question: ComponentType = require('./ReviewQuestion').ReviewQuestion;
  return <Question />;
};
