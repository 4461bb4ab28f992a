import { type ComponentType, type ReactNode, useContext, useEffect } from 'react';
import { Analytics } from '../analytics';
import type { FlagClient } from './flag-client';
import { type FlagUser, getUnleashContext } from './flag-context';
import { mapFeatureFlagsToAnalyticsAttributes } from './flags';
import { FlagClientContext, useFlags } from './use-feature-flags';

type Props = {
  unleashClient: FlagClient;
  /** Tells the client who is here. */
  FeatureFlagsSyncComponent: ComponentType;
  children: ReactNode;
};

/** Everything below knows which features are on, for as long as it stands. */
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

type Facts = {
  user: FlagUser | null | undefined;
  appVersion: string;
  sessionCount: number;
};

/** Keeps the flags, and what the analytics know of them, in step with who is here. */
export const useFeatureFlagsSync = ({ user, appVersion, sessionCount }: Facts) => {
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
