/** Where the service's European site takes logs from applications. */
const INTAKE = 'https://browser-intake-datadoghq.eu/api/v2/logs';

/** Reports that come close together travel together. */
const PAUSE_MS = 1000;
const MOST_WAITING = 50;

interface MonitoringConfig {
  clientToken: string;
  applicationId: string;
  env: string;
  service: string;
  version: string;
  /** How many of a hundred runs report anything. */
  sessionSamplingRate: number;
}

export interface Report {
  status: 'error' | 'warn' | 'info' | 'debug';
  message: string;
  [attribute: string]: unknown;
}

let send: ((reports: string[]) => void) | undefined;
let waiting: string[] = [];
let user: { id: string } | undefined;

const flush = () => {
  if (waiting.length > 0) send?.(waiting);
  waiting = [];
};

/** A small client of Datadog's log interface. What is reported before the start waits for it. */
export const monitoring = {
  start(config: MonitoringConfig) {
    send = Math.random() * 100 < config.sessionSamplingRate ? createSender(config) : () => {};
    flush();
  },
  /** Every later report tells to whom it has happened; nobody known without an id. */
  setUser(id?: string) {
    user = id ? { id } : undefined;
  },
  report(report: Report) {
    waiting.push(JSON.stringify({ ...report, usr: user, date: Date.now() }));
    if (waiting.length > MOST_WAITING) waiting.shift();
    if (send && waiting.length === 1) setTimeout(flush, PAUSE_MS);
  },
};

function createSender({ clientToken, applicationId, env, service, version }: MonitoringConfig) {
  const query = new URLSearchParams({
    'dd-api-key': clientToken,
    ddsource: 'browser',
    ddtags: `env:${env},version:${version},application_id:${applicationId}`,
    service,
  });
  return (reports: string[]) => {
    // A report that can't be sent must not lead to another one.
    fetch(`${INTAKE}?${query}`, { method: 'POST', body: `[${reports}]` }).catch(() => {});
  };
}
