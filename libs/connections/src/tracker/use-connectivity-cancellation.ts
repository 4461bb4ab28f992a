import type { FeatureType } from '@korvane/gql';
import { useEffect } from 'react';
import { ConnectivityTracker } from './connectivity-tracker';

type Unsubscribe = () => void;

/** Counts who gives up. `subscribe` knows when that is, and has to be the same in every render. */
export const useConnectivityCancellation = (
  subscribe: (report: () => void) => Unsubscribe,
  slug?: string | null,
  type?: FeatureType,
) =>
  useEffect(
    () => subscribe(() => ConnectivityTracker.cancelled(slug, type)),
    [subscribe, slug, type],
  );
