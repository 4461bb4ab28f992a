import type { FeatureType } from '@korvane/gql';
import { useEffect } from 'react';
import { ConnectivityTracker } from './connectivity-tracker';

type Unsubscribe = () => void;

/**
 * Reports a cancelled import to analytics. `subscribe` gets the function to call then, and must be
 * the same function in every render.
 */
export const useConnectivityCancellation = (
  subscribe: (report: () => void) => Unsubscribe,
  slug?: string | null,
  type?: FeatureType,
) =>
  useEffect(
    () => subscribe(() => ConnectivityTracker.cancelled(slug, type)),
    [subscribe, slug, type],
  );
