import type { FlushPolicies, UsageEvents } from '@korvane/platform';
import { type FlagClient, isObject, Logger } from '@korvane/utils';

const FLAG = 'DEV_analytics_mobile_config';

/**
 * Sets how often events are sent from a feature flag. Only the first answer of the server is used.
 */
export const followFlushSettings = (events: UsageEvents, flags: FlagClient) => {
  const stop = flags.subscribe(() => {
    stop();
    try {
      const policies = readPolicies(flags);
      if (policies) events.setPolicies(policies);
    } catch (error) {
      Logger.error(error);
    }
  });
};

const readPolicies = (flags: FlagClient): FlushPolicies | undefined => {
  const { enabled, payload } = flags.getVariant(FLAG);
  if (!enabled || !payload) return undefined;
  const { flushPolicies } = JSON.parse(payload.value);
  if (!isObject(flushPolicies)) throw new Error(`${FLAG} names no "flushPolicies".`);
  const { count, timer } = flushPolicies;
  if (Object.keys(flushPolicies).length === 0) return undefined;
  return {
    count: toNumber(count),
    timer: toNumber(timer),
    background: 'background' in flushPolicies,
  };
};

const toNumber = (value: unknown) => (Number(value) > 0 ? Number(value) : undefined);
