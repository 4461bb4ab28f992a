import { AppState } from 'react-native';

export interface MonitoringConfig {
  /** Origin of the service's intake. */
  url: string;
  clientToken: string;
  applicationId: string;
  env: string;
  service: string;
  version: string;
  /** How many of a hundred runs report anything. */
  sessionSamplingRate: number;
}

/** The service takes lines of a log at one address, and what it calls user monitoring at another. */
type Kind = 'logs' | 'rum';
type Send = (kind: Kind, events: string[]) => void;

/** Events that come close together travel together. */
const PAUSE_MS = 2000;
const MOST_WAITING = 200;
/** A browser sends no more than this after the page is gone. */
const MOST_AFTER_THE_END = 60_000;

let waiting: { kind: Kind; event: string }[] = [];
let send: Send | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Sends an event together with the next ones. What comes before the start waits for it. */
export const tell = (kind: Kind, event: object) => {
  waiting.push({ kind, event: JSON.stringify({ ...event, date: Date.now() }) });
  if (waiting.length > MOST_WAITING) waiting.shift();
  if (send) timer ??= setTimeout(flush, PAUSE_MS);
};

/** Sends from now on, unless this run is outside of the sample. Answers whether it sends. */
export const startSending = (config: MonitoringConfig) => {
  const isSampled = Math.random() * 100 < config.sessionSamplingRate;
  send = isSampled ? createSender(config) : () => {};
  flush();
  return isSampled;
};

/** An application in the background can end at any time, so nothing waits there. */
export const beforeBackground = (tellLast: () => void) =>
  AppState.addEventListener('change', (state) => {
    if (state !== 'background') return;
    tellLast();
    flush();
  });

function flush() {
  clearTimeout(timer);
  timer = undefined;
  for (const kind of ['logs', 'rum'] as const) {
    const events = waiting.filter((entry) => entry.kind === kind).map(({ event }) => event);
    if (events.length > 0) send?.(kind, events);
  }
  waiting = [];
}

function createSender({ url, clientToken, applicationId, ...config }: MonitoringConfig): Send {
  const { env, service, version } = config;
  const query = new URLSearchParams({
    'dd-api-key': clientToken,
    ddsource: 'browser',
    ddtags: `env:${env},version:${version},application_id:${applicationId}`,
    service,
  });
  // As it is now: the monitoring hears of requests, and not of its own.
  const { fetch } = globalThis;
  const common = JSON.stringify({ application: { id: applicationId }, service, version });
  return (kind, events) => {
    // Each line is one object: what all have in common, and what the event adds to it.
    const body = events.map((event) => `${common.slice(0, -1)},${event.slice(1)}`).join('\n');
    fetch(`${url}/api/v2/${kind}?${query}`, {
      method: 'POST',
      body,
      keepalive: body.length < MOST_AFTER_THE_END,
      // A report that can't be sent must not lead to another one.
    }).catch(() => {});
  };
}
