import { createContext, useContext, useEffect, useMemo, useSyncExternalStore } from 'react';
import { createFlagClient } from './flag-client';
import { NO_VARIANT } from './flags';

/** Without a provider, all flags are off. */
const CLIENT_WITHOUT_SERVICE = createFlagClient({
  url: '',
  clientKey: '',
  appName: '',
  sessionId: '',
});

export const FlagClientContext = createContext(CLIENT_WITHOUT_SERVICE);

/** All known flags. They change with every answer of the service. */
export const useFlags = () => {
  const { getAllToggles, subscribe } = useContext(FlagClientContext);
  return useSyncExternalStore(subscribe, getAllToggles, getAllToggles);
};

const useFlag = (name: string, isVariantRead = false) => {
  const { count } = useContext(FlagClientContext);
  const flags = useFlags();
  useEffect(() => count(flags, name, isVariantRead), [count, flags, name, isVariantRead]);
  return flags.find((flag) => flag.name === name);
};

export const useFeatureFlag = (name: string) => useFlag(name)?.enabled ?? false;
export const useFeatureFlagVariant = (name: string) => useFlag(name, true)?.variant ?? NO_VARIANT;
export const useFeatureFlagVariantName = (name: string) => useFeatureFlagVariant(name).name;

/** The payload of the variant: a text, or a value parsed from JSON. */
export const useFeatureFlagPayloadVariant = (name: string): unknown => {
  const { type, value } = useFeatureFlagVariant(name).payload ?? {};
  return useMemo(() => (type === 'json' ? parse(value) : value), [type, value]);
};

/** The payload of a flag that sets a constant: an object, or a number. */
export const useFeatureFlagConstantVariant = <Value extends number | object>(
  name: string,
  fallback?: Value,
): Value | undefined => {
  const payload = useFeatureFlagPayloadVariant(name);
  if (!payload) return fallback;
  return (typeof payload === 'object' ? payload : Number(payload)) as Value;
};

/** Invalid JSON counts as missing, so that a screen doesn't fail because of it. */
const parse = (text = ''): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
