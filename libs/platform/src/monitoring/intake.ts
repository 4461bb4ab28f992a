import { AppState } from 'react-native';
import { sendReport } from '../send-report';

export interface MonitoringConfig {
  /** The origin of the address that receives the events. */
  url: string;
  /** The origin of the API, into which phones can trace requests. */
  apiUrl: string;
  clientToken: string;
  applicationId: string;
  env: string;
  service: string;
  version: string;
  /** The percentage of starts after which events are sent. */
  sessionSamplingRate: number;
}

/** The service has one address for log lines and one for events ("real user monitoring"). */
type Kind = 'logs' | 'rum';
type Send = (kind: Kind, events: string[], isLast: boolean) => Promise<unknown>;

/** Events within this time are sent in one request. */
const SEND_DELAY_MS = 2000;
const MAX_WAITING = 200;

let waiting: { kind: Kind; event: string }[] = [];
let send: Send | undefined;
/** True during the delay before a request, and until it is answered. */
let isPausing = false;

/** Sends an event together with the next ones, but not before `startSending` is called. */
export const queueEvent = (kind: Kind, event: object) => {
  waiting.push({ kind, event: JSON.stringify({ ...event, date: Date.now() }) });
  if (waiting.length > MAX_WAITING) waiting.shift();
  flushLater();
};

/**
 * Starts to send events, or drops them if this start isn't in the sample. Returns whether it sends.
 */
export const startSending = (config: MonitoringConfig) => {
  const isSampled = Math.random() * 100 < config.sessionSamplingRate;
  send = isSampled ? createSender(config) : async () => {};
  flush();
  return isSampled;
};

/**
 * Sends all waiting events when the application goes to the background, where it can be ended at
 * any time. The callback can add the last ones.
 */
export const beforeBackground = (queueLastEvents: () => void) =>
  AppState.addEventListener('change', (state) => {
    if (state !== 'background') return;
    queueLastEvents();
    flush(true);
  });

async function flushLater() {
  if (!send || isPausing || waiting.length === 0) return;
  isPausing = true;
  await new Promise((resolve) => setTimeout(resolve, SEND_DELAY_MS));
  await flush();
  isPausing = false;
  flushLater();
}

async function flush(isLast = false) {
  const reports = (['logs', 'rum'] as const).map((kind) => {
    const events = waiting.filter((entry) => entry.kind === kind).map(({ event }) => event);
    return events.length > 0 && send?.(kind, events, isLast);
  });
  waiting = [];
  // Errors are ignored, because each would be reported and cause the next one.
  await Promise.allSettled(reports);
}

function createSender({ url, clientToken, applicationId, ...config }: MonitoringConfig): Send {
  const { env, service, version } = config;
  const query = new URLSearchParams({
    'dd-api-key': clientToken,
    ddsource: 'browser',
    ddtags: `env:${env},version:${version},application_id:${applicationId}`,
    service,
  });
  // The original `fetch`, so that the requests of the monitoring aren't reported themselves.
  const { fetch } = globalThis;
  const common = JSON.stringify({ application: { id: applicationId }, service, version });
  return (kind, events, isLast) => {
    // Each line is one JSON object with the common fields and those of the event.
    const body = events.map((event) => `${common.slice(0, -1)},${event.slice(1)}`).join('\n');
    return sendReport(`${url}/api/v2/${kind}?${query}`, body, { isLast, request: fetch });
  };
}
