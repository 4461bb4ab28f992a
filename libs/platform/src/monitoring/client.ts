import { beforeBackground, type MonitoringConfig, queueEvent, startSending } from './intake';
import { watchRequests } from './watch-requests';

interface LogLine {
  status: 'warn' | 'debug';
  message: string;
  [attribute: string]: unknown;
}

interface Failure {
  message: string;
  source: 'network' | 'source' | 'custom';
  stack?: string;
}

const NANOSECONDS_PER_MS = 1_000_000;

/** The service accepts only ids of this form. */
const createUuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () =>
    Math.floor(Math.random() * 16).toString(16),
  );

const openView = (name: string) => ({
  id: createUuid(),
  name,
  start: Date.now(),
  /** Counts the reports of this view. The service keeps the latest one. */
  version: 0,
  counts: { action: 0, error: 0, resource: 0 },
});

const session = { id: createUuid(), type: 'user' };
let user: { id: string } | undefined;
/** Events before the first screen belong to this view. */
let view = openView('ApplicationLaunch');

/** Reports an event in the current view. */
const reportEvent = (type: keyof typeof view.counts, about: object, context?: object) => {
  view.counts[type] += 1;
  const { id, name } = view;
  queueEvent('rum', {
    type,
    [type]: { id: createUuid(), ...about },
    context,
    session,
    usr: user,
    view: { id, name, url: name },
    _dd: { format_version: 2 },
  });
};

const reportView = (isActive: boolean) => {
  const { counts, id, name, start } = view;
  view.version += 1;
  queueEvent('rum', {
    type: 'view',
    session,
    usr: user,
    view: {
      id,
      name,
      url: name,
      is_active: isActive,
      time_spent: (Date.now() - start) * NANOSECONDS_PER_MS,
      action: { count: counts.action },
      error: { count: counts.error },
      resource: { count: counts.resource },
    },
    _dd: { format_version: 2, document_version: view.version },
  });
};

/** A small client for the HTTP interface of Datadog. */
export const monitoring = {
  start(config: MonitoringConfig) {
    if (!startSending(config)) return;
    beforeBackground(() => reportView(true));
    watchRequests(({ method, origin, status, start, end }) => {
      const duration = (end - start) * NANOSECONDS_PER_MS;
      const about = { type: 'fetch', method, url: origin, status_code: status, duration };
      reportEvent('resource', about);
    });
  },
  /** Adds the user to all later reports, or removes it if there is no id. */
  setUser(id?: string) {
    user = id ? { id } : undefined;
  },
  log: (line: LogLine) => queueEvent('logs', { ...line, usr: user }),
  reportError: (failure: Failure, context?: object) => reportEvent('error', failure, context),
  /** Called when another screen is shown. */
  showView(name: string) {
    reportView(false);
    view = openView(name);
    reportView(true);
  },
  /** Called when the user presses a control. */
  reportPress: (control: string) =>
    reportEvent('action', { type: 'tap', target: { name: control } }),
};
