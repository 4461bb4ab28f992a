import { isPlainObject, isString } from 'es-toolkit/predicate';
import { EventEmitter } from '../event-emitter';
import { Logger } from '../logger';
import { type FlagContext, type FlagUser, getUnleashContext } from './flag-context';
import { createFlagMetrics } from './flag-metrics';
import { type Flag, mapFeatureFlagsToAnalyticsAttributes, NO_VARIANT } from './flags';

export interface FlagClientConfig {
  /** The address of the service's proxy. */
  url: string;
  clientKey: string;
  appName: string;
  /**
   * Identifies this installation. If a feature is on for only a part of the users, the service
   * decides by it on which side a guest is.
   */
  sessionId: string;
  /** Stores the last answer, which is used at the next start until the service answers. */
  storage?: {
    getItem(key: string): Promise<string | null>;
    setItem(key: string, text: string): Promise<unknown>;
  };
}

const REFRESH_INTERVAL_MS = 3_600_000;
/** The context changes several times after a sign-in; one request is enough for all changes. */
const REQUEST_DELAY_MS = 200;
const REQUEST_TIMEOUT_MS = 20_000;
const STORAGE_KEY = 'feature-flags';
/** The list until stored flags or an answer are there. */
const UNKNOWN: readonly Flag[] = [];

/** With an incomplete configuration no requests are sent, and all flags are off. */
export const isConfigInvalid = ({ appName, clientKey, url }: FlagClientConfig) =>
  !(appName && clientKey && /^https?:\/\/[^/]/.test(url));

/**
 * Fetches the feature flags of the current user: at the start, when the user changes, and every
 * hour. Until the service answers, the last known flags are used.
 */
export const createFlagClient = (config: FlagClientConfig) => {
  const events = new EventEmitter<{ update: undefined }>();
  const countRead = createFlagMetrics(config);
  let flags = UNKNOWN;
  let context = getUnleashContext({});
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStarted = false;
  /** The number of the current context. Answers for an earlier one are dropped. */
  let contextNumber = 0;

  const accept = (next: readonly Flag[]) => {
    flags = next;
    events.emit('update', undefined);
  };

  const refresh = async () => {
    const requestedFor = contextNumber;
    timer = setTimeout(refresh, REFRESH_INTERVAL_MS);
    try {
      const answer = await fetchFlags(config, context);
      if (requestedFor !== contextNumber) return;
      accept(answer);
      await config.storage?.setItem(STORAGE_KEY, JSON.stringify(answer));
    } catch (error) {
      Logger.warn(`Feature flags: ${error}`);
    }
  };

  const refreshSoon = () => {
    contextNumber += 1;
    clearTimeout(timer);
    timer = setTimeout(refresh, REQUEST_DELAY_MS);
  };

  const restore = async () => {
    if (isConfigInvalid(config)) return;
    const stored = parse(await config.storage?.getItem(STORAGE_KEY));
    if (flags.length === 0 && stored.length > 0) accept(stored);
  };

  /** To be called with the list from which a flag was read. */
  const count = (list: readonly Flag[], name: string, isVariantRead = false) => {
    if (list === UNKNOWN || !name) return;
    const { enabled = false, variant = NO_VARIANT } = find(list, name) ?? {};
    countRead(name, enabled, isVariantRead ? variant.name : undefined);
  };

  return {
    /** Resolves when the stored flags have been read. */
    restored: restore().catch(Logger.error),
    getAllToggles: () => flags,
    getVariant(name: string) {
      count(flags, name, true);
      return find(flags, name)?.variant ?? NO_VARIANT;
    },
    count,
    subscribe(listener: () => void) {
      events.on('update', listener);
      return () => events.off('update', listener);
    },
    updateContext(next: FlagContext) {
      context = next;
      if (isStarted) refreshSoon();
    },
    start() {
      if (isStarted || isConfigInvalid(config)) return;
      isStarted = true;
      refreshSoon();
    },
    stop() {
      isStarted = false;
      contextNumber += 1;
      clearTimeout(timer);
    },
  };
};

export type FlagClient = ReturnType<typeof createFlagClient>;

/** Sets the client's user, and returns the flags known so far as attributes for the analytics. */
export const updateFeatureFlags = async (client: FlagClient, user: FlagUser) => {
  client.updateContext(getUnleashContext({ user }));
  await client.restored;
  return mapFeatureFlagsToAnalyticsAttributes(client.getAllToggles());
};

const find = (flags: readonly Flag[], name: string) => flags.find((flag) => flag.name === name);

const fetchFlags = async (
  { appName, clientKey, sessionId, url }: FlagClientConfig,
  context: FlagContext,
) => {
  const { properties, userId } = context;
  const query = Object.entries({
    appName,
    sessionId,
    ...(userId && { userId }),
    ...Object.fromEntries(
      Object.entries(properties).map(([name, value]) => [`properties[${name}]`, value]),
    ),
  });
  const controller = new AbortController();
  const timeout = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  try {
    const response = await fetch(
      `${url}?${query.map((pair) => pair.map(encodeURIComponent).join('=')).join('&')}`,
      { headers: { authorization: clientKey }, signal: controller.signal },
    );
    if (!response.ok) throw new Error(`The service answers with status ${response.status}`);
    return selectFlags(JSON.parse(await response.text())?.toggles);
  } finally {
    clearTimeout(timeout);
  }
};

const parse = (text: string | null | undefined) => {
  try {
    return selectFlags(JSON.parse(text || '[]'));
  } catch {
    return [];
  }
};

/**
 * Leaves out entries without the form of a flag, because stored or received data may be damaged.
 */
const selectFlags = (list: unknown): Flag[] => (Array.isArray(list) ? list.filter(isFlag) : []);

const isFlag = (flag: unknown): flag is Flag =>
  isPlainObject(flag) && isString(flag.name) && isPlainObject(flag.variant);
