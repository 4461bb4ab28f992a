import { type ComponentType, type ReactNode, useContext, useEffect } from 'react';
import { Analytics } from '../analytics';
import type { FlagClient } from './flag-client';
import { type FlagUser, getUnleashContext } from './flag-context';
import { mapFeatureFlagsToAnalyticsAttributes } from './flags';
import { FlagClientContext, useFlags } from './use-feature-flags';

type Props = {
  unleashClient: FlagClient;
  /** Passes the current user to the client, with `useFeatureFlagsSync`. */
  FeatureFlagsSyncComponent: ComponentType;
  children: ReactNode;
};

/** Provides feature flags to the components below, and refreshes them while it is mounted. */
export const FeatureFlagsProvider = ({
  unleashClient,
  FeatureFlagsSyncComponent,
  children,
}: Props) => {
  useEffect(() => {
    unleashClient.start();
    return unleashClient.stop;
  }, [unleashClient]);
  return (
    <FlagClientContext value={unleashClient}>
      <FeatureFlagsSyncComponent />
      {children}
    </FlagClientContext>
  );
};

type SyncOptions = {
  user: FlagUser | null | undefined;
  appVersion: string;
  sessionCount: number;
};

/** Fetches the flags again when the user changes, and passes them on to the analytics. */
export const useFeatureFlagsSync = ({ user, appVersion, sessionCount }: SyncOptions) => {
  const { updateContext } = useContext(FlagClientContext);
  const flags = useFlags();

  useEffect(
    () => updateContext(getUnleashContext({ user, appVersion, sessionCount })),
    [updateContext, user, appVersion, sessionCount],
  );
  useEffect(() => {
    if (!user?.id) return;
    Analytics.identify({ ...user, feature_flags: mapFeatureFlagsToAnalyticsAttributes(flags) });
  }, [flags, user]);
};
