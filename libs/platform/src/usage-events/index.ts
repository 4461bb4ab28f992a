import { AppState } from 'react-native';
import { keyValueStorage } from '../key-value-storage';
import { sendReport } from '../send-report';

type Properties = Record<string, unknown>;

interface Config {
  /** The address of Segment's tracking interface, or of one that speaks like it. */
  url: string;
  writeKey: string;
  /** Names the installation as long as nobody is signed in. */
  anonymousId: string;
  version: string;
}

/** When the events that wait are sent; without any they stay. */
export interface FlushPolicies {
  /** As soon as there are so many. */
  count?: number;
  /** After so many milliseconds. */
  timer?: number;
  /** When the application goes to the background. */
  background?: boolean;
}

const USUAL_POLICIES: FlushPolicies = { count: 20, timer: 30_000, background: true };
/** A service that is down must not fill the memory. */
const MOST_WAITING = 500;
const MOST_TOGETHER = 100;
const VERSION_KEY = 'usage-events-version';

/**
 * A small client of Segment's HTTP interface. Nobody waits for it, and it never fails: what can't be
 * sent goes with the next events.
 */
export const startUsageEvents = ({ url, writeKey, anonymousId, version }: Config) => {
  let policies = USUAL_POLICIES;
  let userId: string | undefined;
  let context: Properties = { app: { name: 'Korvane', version } };
  let waiting: object[] = [];
  /** How many have come since the last attempt. */
  let recent = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const flush = (isLast = false) => {
    clearTimeout(timer);
    timer = undefined;
    recent = 0;
    const batch = waiting.splice(0, MOST_TOGETHER);
    if (batch.length === 0) return;
    const body = JSON.stringify({ writeKey, batch, sentAt: new Date() });
    const sendAgain = () => {
      waiting = [...batch, ...waiting].slice(-MOST_WAITING);
      flushLater();
    };
    sendReport(`${url}/batch`, body, { isLast }).then((status) => {
      // What is refused for good would be refused again.
      if (status >= 500 || status === 429) sendAgain();
    }, sendAgain);
  };

  const flushLater = () => {
    if (policies.timer && !timer) timer = setTimeout(flush, policies.timer);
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
    if (waiting.length > MOST_WAITING) waiting.shift();
    recent += 1;
    if (policies.count && recent >= policies.count) flush();
    else flushLater();
  };

  const track = (event: string, properties: Properties = {}) =>
    add({ type: 'track', event, properties });

  trackInstallation(version, track).catch(() => {});
  track('Application Opened', { version });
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
    /** From now on every event belongs to this person. */
    identify(id: string, traits: Properties) {
      userId = id || undefined;
      add({ type: 'identify', traits });
    },
    /** Somebody has left; what happens next is done by nobody known. */
    forget() {
      userId = undefined;
      context = { ...context, traits: undefined };
    },
    /** Goes along with every later event. */
    addContext(more: Properties) {
      context = { ...context, ...more };
    },
    setPolicies(next: FlushPolicies) {
      policies = next;
      clearTimeout(timer);
      timer = undefined;
      if (waiting.length > 0) flushLater();
    },
  };
};

export type UsageEvents = ReturnType<typeof startUsageEvents>;

/** Tells once of every version that it has come to this device. */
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
