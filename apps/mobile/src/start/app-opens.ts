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
  /** Gives what counts one more. */
  useTrack: () => () => void;
  useOpens: () => number;
}

/**
 * Counts a start once: the very first one, and later those of people who know the application. Who
 * only gets to know it meanwhile has not come back yet.
 */
export const createTrackerAppOpens =
  ({ useTrack, useOpens }: Options) =>
  () => {
    const isLoggedIn = useIsLoggedIn();
    const answer = useCacheSelector(GetOnboardingDocument, { skip: !isLoggedIn });
    const isFirst = useOpens() === 0;
    const isKnown = isLoggedIn && answer?.onboarding !== undefined;
    const isAtHome = isKnown && isOnboardingFinished(answer.onboarding);

    const isCounted = useRef(false);
    const track = useEffectEvent(useTrack());
    useEffect(() => {
      if (isCounted.current || !(isFirst || isKnown)) return;
      isCounted.current = true;
      if (isFirst || isAtHome) track();
    }, [isFirst, isKnown, isAtHome]);
  };

export const useTrackOpenApp = createTrackerAppOpens({
  useTrack: () => () => {
    services.store.dispatch(incrementAppOpens());
    AppReview.instance().open();
  },
  useOpens,
});
