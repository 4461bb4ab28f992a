import { useIsLoggedIn } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { useCacheSelector } from '@korvane/query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppReview } from '../components/app-review/app-review';
import { isOnboardingFinished } from '../navigation/redirect-to-onboarding';
import { useOpens } from '../store/selectors/tracking';
import { services } from '../store/services';
import { incrementAppOpens } from '../store/tracking-slice';

interface Options {
  /** Returns the function that counts a start. */
  useTrack: () => () => void;
  useOpens: () => number;
}

/**
 * Counts each start at most once: the very first one, and later starts of users who had finished
 * the onboarding before. Finishing it during this start doesn't count.
 */
export const createTrackerAppOpens =
  ({ useTrack, useOpens }: Options) =>
  () => {
    const isLoggedIn = useIsLoggedIn();
    const answer = useCacheSelector(GetOnboardingDocument, { skip: !isLoggedIn });
    const isFirst = useOpens() === 0;
    const isKnown = isLoggedIn && answer?.onboarding !== undefined;
    const isOnboarded = isKnown && isOnboardingFinished(answer.onboarding);

    const isCounted = useRef(false);
    const track = useEffectEvent(useTrack());
    useEffect(() => {
      if (isCounted.current || !(isFirst || isKnown)) return;
      isCounted.current = true;
      if (isFirst || isOnboarded) track();
    }, [isFirst, isKnown, isOnboarded]);
  };

export const useTrackOpenApp = createTrackerAppOpens({
  useTrack: () => () => {
    services.store.dispatch(incrementAppOpens());
    AppReview.instance().open();
  },
  useOpens,
});
