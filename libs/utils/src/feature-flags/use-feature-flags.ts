import { createContext, useContext, useMemo, useSyncExternalStore } from 'react';
import { createFlagClient } from './flag-client';
import { NO_VARIANT } from './flags';

const SILENT = createFlagClient({ url: '', clientKey: '', appName: '' });

export const FlagClientContext = createContext(SILENT);

/** All flags that the service has told about; changes with every answer. */
export const useFlags = () => {
  const { getAllToggles, subscribe } = useContext(FlagClientContext);
  return useSyncExternalStore(subscribe, getAllToggles, getAllToggles);
};

const useFlag = (name: string) => useFlags().find((flag) => flag.name === name);

export const useFeatureFlag = (name: string) => useFlag(name)?.enabled ?? false;
export const useFeatureFlagVariant = (name: string) => useFlag(name)?.variant ?? NO_VARIANT;
export const useFeatureFlagVariantName = (name: string) => useFeatureFlagVariant(name).name;

/** What comes with the variant: a text, or whatever its JSON says. */
export const useFeatureFlagPayloadVariant = (name: string): unknown => {
  const { type, value } = useFeatureFlagVariant(name).payload ?? {};
  return useMemo(() => (type === 'json' ? parse(value) : value), [type, value]);
};

/** A payload that tunes something: an object as it is, all else as a number. */
export const useFeatureFlagConstantVariant = <Value extends number | object>(
  name: string,
  fallback?: Value,
): Value | undefined => {
  const payload = useFeatureFlagPayloadVariant(name);
  if (!payload) return fallback;
  return (typeof payload === 'object' ? payload : Number(payload)) as Value;
};

/** What isn't valid counts as absent, or the screen around it would fail. */
const parse = (text = ''): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
