import { isPlainObject, isString } from 'es-toolkit/predicate';
import { EventEmitter } from '../event-emitter';
import { Logger } from '../logger';
import { type FlagContext, type FlagUser, getUnleashContext } from './flag-context';
import { type Flag, mapFeatureFlagsToAnalyticsAttributes } from './flags';

export interface FlagClientConfig {
  /** The address of the service's proxy. */
  url: string;
  clientKey: string;
  appName: string;
  /** Keeps the last answer, with which the next run begins. */
  storage?: {
    getItem(key: string): Promise<string | null>;
    setItem(key: string, text: string): Promise<unknown>;
  };
}

const REFRESH_INTERVAL = 3_600_000;
/** When somebody comes, several things become known of them one after another. */
const PAUSE = 200;
const TIME_LIMIT = 20_000;
const STORAGE_KEY = 'feature-flags';

/** Without all of it nobody is asked, and every flag stays off. */
export const isConfigInvalid = ({ appName, clientKey, url }: FlagClientConfig) =>
  !(appName && clientKey && /^https?:\/\/[^/]/.test(url));

/**
 * Asks which features are on, now and every hour, for whoever is here. Nobody has to wait for it:
 * until an answer comes, the last one holds.
 */
export const createFlagClient = (config: FlagClientConfig) => {
  const events = new EventEmitter<{ update: undefined }>();
  let flags: readonly Flag[] = [];
  let context = getUnleashContext({});
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStarted = false;
  /** An answer to an older question is void: somebody else may be here by now. */
  let question = 0;

  const accept = (next: readonly Flag[]) => {
    flags = next;
    events.emit('update', undefined);
  };

  const refresh = async () => {
    const asked = question;
    timer = setTimeout(refresh, REFRESH_INTERVAL);
    try {
      const answer = await ask(config, context);
      if (asked !== question) return;
      accept(answer);
      await config.storage?.setItem(STORAGE_KEY, JSON.stringify(answer));
    } catch (error) {
      Logger.warn(`Feature flags: ${error}`);
    }
  };

  const refreshSoon = () => {
    question += 1;
    clearTimeout(timer);
    timer = setTimeout(refresh, PAUSE);
  };

  const restore = async () => {
    if (isConfigInvalid(config)) return;
    const stored = parse(await config.storage?.getItem(STORAGE_KEY));
    if (flags.length === 0 && stored.length > 0) accept(stored);
  };

  return {
    /** Settles when the last answer has been read from the device. */
    restored: restore().catch(Logger.error),
    getAllToggles: () => flags,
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
      question += 1;
      clearTimeout(timer);
    },
  };
};

export type FlagClient = ReturnType<typeof createFlagClient>;

/** Tells the client who is here now; what it already knows is what the analytics are told. */
export const updateFeatureFlags = async (client: FlagClient, user: FlagUser) => {
  client.updateContext(getUnleashContext({ user }));
  await client.restored;
  return mapFeatureFlagsToAnalyticsAttributes(client.getAllToggles());
};

const ask = async ({ appName, clientKey, url }: FlagClientConfig, context: FlagContext) => {
  const { properties, userId } = context;
  const query = Object.entries({
    appName,
    ...(userId && { userId }),
    ...Object.fromEntries(
      Object.entries(properties).map(([name, value]) => [`properties[${name}]`, value]),
    ),
  });
  const abortion = new AbortController();
  const patience = setTimeout(() => abortion.abort(), TIME_LIMIT);
  try {
    const response = await fetch(
      `${url}?${query.map((pair) => pair.map(encodeURIComponent).join('=')).join('&')}`,
      { headers: { authorization: clientKey }, signal: abortion.signal },
    );
    if (!response.ok) throw new Error(`The service answers ${response.status}.`);
    return read(JSON.parse(await response.text())?.toggles);
  } finally {
    clearTimeout(patience);
  }
};

const parse = (text: string | null | undefined) => {
  try {
    return read(JSON.parse(text || '[]'));
  } catch {
    return [];
  }
};

/** Takes what has the form of flags, whoever has written it. */
const read = (list: unknown): Flag[] => (Array.isArray(list) ? list.filter(isFlag) : []);

const isFlag = (flag: unknown): flag is Flag =>
  isPlainObject(flag) && isString(flag.name) && isPlainObject(flag.variant);
