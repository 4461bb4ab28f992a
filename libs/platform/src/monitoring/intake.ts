import { AppState } from 'react-native';
import { sendReport } from '../send-report';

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
type Send = (kind: Kind, events: string[], isLast: boolean) => Promise<unknown>;

/** Events that come close together travel together. */
const PAUSE_MS = 2000;
const MOST_WAITING = 200;

let waiting: { kind: Kind; event: string }[] = [];
let send: Send | undefined;
/** Events wait for others that come soon, and for the answer to the last ones. */
let isPausing = false;

/** Sends an event together with the next ones. What comes before the start waits for it. */
export const tell = (kind: Kind, event: object) => {
  waiting.push({ kind, event: JSON.stringify({ ...event, date: Date.now() }) });
  if (waiting.length > MOST_WAITING) waiting.shift();
  flushLater();
};

/** Sends from now on, unless this run is outside of the sample. Answers whether it sends. */
export const startSending = (config: MonitoringConfig) => {
  const isSampled = Math.random() * 100 < config.sessionSamplingRate;
  send = isSampled ? createSender(config) : async () => {};
  flush();
  return isSampled;
};

/** An application in the background can end at any time, so nothing waits there. */
export const beforeBackground = (tellLast: () => void) =>
  AppState.addEventListener('change', (state) => {
    if (state !== 'background') return;
    tellLast();
    flush(true);
  });

async function flushLater() {
  if (!send || isPausing || waiting.length === 0) return;
  isPausing = true;
  await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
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
  // A report that can't be sent must not lead to another one.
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
  // As it is now: the monitoring hears of requests, and not of its own.
  const { fetch } = globalThis;
  const common = JSON.stringify({ application: { id: applicationId }, service, version });
  return (kind, events, isLast) => {
    // Each line is one object: what all have in common, and what the event adds to it.
    const body = events.map((event) => `${common.slice(0, -1)},${event.slice(1)}`).join('\n');
    return sendReport(`${url}/api/v2/${kind}?${query}`, body, { isLast, request: fetch });
  };
}
