import type { User } from '@korvane/auth';
import type { ReactNode } from 'react';

type FlagAttributes = Record<string, string | boolean>;

const client = {};

export const getUnleashClient = () => client;

/** Asks which features this person has, and tells it to the analytics; every flag is off yet. */
export const updateFeatureFlags = async (
  _client: typeof client,
  _user: Pick<User, 'id' | 'created' | 'country'>,
): Promise<FlagAttributes> => ({});

/** Tells the client who is here; it asks for no flags yet. */
export const FeatureFlagsSyncComponent = () => null;

export const FeatureFlagsProvider = ({
  children,
}: {
  unleashClient: typeof client;
  FeatureFlagsSyncComponent: typeof FeatureFlagsSyncComponent;
  children: ReactNode;
}) => children;

/** The variant of a feature that this person has; none yet. */
export const useFeatureFlagVariantName = (_flag: string): string | undefined => undefined;
