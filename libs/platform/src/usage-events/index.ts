import { AppState } from 'react-native';
import { keyValueStorage } from '../key-value-storage';
import { network } from '../network';
import { sendReport } from '../send-report';

type Properties = Record<string, unknown>;

interface Config {
  /** The address of Segment's tracking interface, or of a compatible one. */
  url: string;
  writeKey: string;
  /** Identifies the installation, also while no member is signed in. */
  anonymousId: string;
  version: string;
  /**
   * Resolves to the user of the last session, if any, once that is known. The events of the start
   * wait for it: services for push messages register a phone by them, if they name its user and
   * contain the push token.
   */
  lastUser: Promise<string | undefined>;
}

/** When waiting events are sent. Without any of these, they are never sent. */
export interface FlushPolicies {
  /** When this number of events is waiting. */
  count?: number;
  /** After this number of milliseconds. */
  timer?: number;
  /** When the application goes to the background. */
  background?: boolean;
}

const DEFAULT_POLICIES: FlushPolicies = { count: 20, timer: 30_000, background: true };
/** Older events are dropped, so that they don't fill the memory while the service is down. */
const MAX_WAITING = 500;
const MAX_BATCH_SIZE = 100;
/**
 * A batch is dropped after so many attempts, which take about two hours. A browser that may not read
 * the answers of a service reports each request as failed, although the events have arrived.
 */
const MAX_ATTEMPTS = 10;
const VERSION_KEY = 'usage-events-version';

/**
 * A small client for the HTTP interface of Segment. Its functions return at once and never throw.
 * Events that can't be sent are sent again, after a longer time each time. The service recognises
 * them by their `messageId`.
 */
export const startUsageEvents = ({ url, writeKey, anonymousId, version, lastUser }: Config) => {
  let policies = DEFAULT_POLICIES;
  let userId: string | undefined;
  let context: Properties = { app: { name: 'Korvane', version } };
  let waiting: object[] = [];
  /** The number of events since the last request. */
  let recent = 0;
  /** The number of failed attempts to send the oldest events. */
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const flush = (isLast = false) => {
    clearTimeout(timer);
    timer = undefined;
    recent = 0;
    const batch = waiting.splice(0, MAX_BATCH_SIZE);
    if (batch.length === 0) return;
    const body = JSON.stringify({ writeKey, batch, sentAt: new Date() });
    const sendAgain = () => {
      if (network.isOnline()) failures += 1;
      if (failures < MAX_ATTEMPTS) waiting = [...batch, ...waiting].slice(-MAX_WAITING);
      else failures = 0;
      flushLater();
    };
    // The address that Segment's own libraries use, whose answers browsers may read.
    sendReport(`${url}/b`, body, { isLast }).then((status) => {
      // After any other error status the service would refuse the events again.
      if (status >= 500 || status === 429) sendAgain();
      else failures = 0;
    }, sendAgain);
  };

  const flushLater = () => {
    if (!policies.timer || timer || waiting.length === 0) return;
    timer = setTimeout(flush, policies.timer * 2 ** Math.max(failures - 1, 0));
  };

  const add = (event: object) => {
    waiting.push({
      ...event,
      anonymousId,
      userId,
      context,
      messageId: createMessageId(),
      timestamp: new Date(),
    });
    if (waiting.length > MAX_WAITING) waiting.shift();
    recent += 1;
    if (policies.count && recent >= policies.count) flush();
    else flushLater();
  };

  const track = (event: string, properties: Properties = {}) =>
    add({ type: 'track', event, properties });

  lastUser.then((id) => {
    userId ??= id;
    trackInstallation(version, track).catch(() => {});
    track('Application Opened', { version });
  });
  let isAway = false;
  AppState.addEventListener('change', (state) => {
    if (state === 'background' && !isAway) {
      isAway = true;
      track('Application Backgrounded');
      if (policies.background) flush(true);
    } else if (state === 'active' && isAway) {
      isAway = false;
      track('Application Opened', { version, from_background: true });
    }
  });

  return {
    track,
    screen: (name: string, properties: Properties) => add({ type: 'screen', name, properties }),
    /** Adds the user to all later events. */
    identify(id: string, traits: Properties) {
      userId = id || undefined;
      add({ type: 'identify', traits });
    },
    /** Removes the user from later events, after a sign-out. */
    forget() {
      userId = undefined;
      context = { ...context, traits: undefined };
    },
    /** Adds properties to the context of all later events. */
    addContext(more: Properties) {
      context = { ...context, ...more };
    },
    setPolicies(next: FlushPolicies) {
      policies = next;
      clearTimeout(timer);
      timer = undefined;
      flushLater();
    },
  };
};

export type UsageEvents = ReturnType<typeof startUsageEvents>;

/** Sends an event at the first start after an installation or update. */
const trackInstallation = async (
  version: string,
  track: (event: string, properties: Properties) => void,
) => {
  const previous = await keyValueStorage.getItem(VERSION_KEY);
  if (previous === version) return;
  await keyValueStorage.setItem(VERSION_KEY, version);
  if (previous) track('Application Updated', { version, previous_version: previous });
  else track('Application Installed', { version });
};

const createMessageId = () =>
  `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}${Math.random().toString(36).slice(2)}`;
