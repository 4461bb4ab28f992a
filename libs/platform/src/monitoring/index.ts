import { beforeBackground, type MonitoringConfig, startSending, tell } from './intake';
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

const NANOSECONDS = 1_000_000;

/** The service takes no other form of names. */
const createUuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () =>
    Math.floor(Math.random() * 16).toString(16),
  );

const openView = (name: string) => ({
  id: createUuid(),
  name,
  start: Date.now(),
  /** Of its description; the service keeps the latest. */
  version: 0,
  counts: { action: 0, error: 0, resource: 0 },
});

const session = { id: createUuid(), type: 'user' };
let user: { id: string } | undefined;
/** What comes before the first screen belongs to the start itself. */
let view = openView('ApplicationLaunch');

/** Something that happened in the current view. */
const tellEvent = (type: keyof typeof view.counts, about: object, context?: object) => {
  view.counts[type] += 1;
  const { id, name } = view;
  tell('rum', {
    type,
    [type]: { id: createUuid(), ...about },
    context,
    session,
    usr: user,
    view: { id, name, url: name },
    _dd: { format_version: 2 },
  });
};

const describeView = (isActive: boolean) => {
  const { counts, id, name, start } = view;
  view.version += 1;
  tell('rum', {
    type: 'view',
    session,
    usr: user,
    view: {
      id,
      name,
      url: name,
      is_active: isActive,
      time_spent: (Date.now() - start) * NANOSECONDS,
      action: { count: counts.action },
      error: { count: counts.error },
      resource: { count: counts.resource },
    },
    _dd: { format_version: 2, document_version: view.version },
  });
};

/** A small client of Datadog's interfaces for applications. */
export const monitoring = {
  start(config: MonitoringConfig) {
    if (!startSending(config)) return;
    beforeBackground(() => describeView(true));
    watchRequests(({ method, origin, status, milliseconds }) => {
      const duration = milliseconds * NANOSECONDS;
      tellEvent('resource', { type: 'fetch', method, url: origin, status_code: status, duration });
    });
  },
  /** Every later report tells to whom it has happened; nobody known without an id. */
  setUser(id?: string) {
    user = id ? { id } : undefined;
  },
  log: (line: LogLine) => tell('logs', { ...line, usr: user }),
  reportError: (failure: Failure, context?: object) => tellEvent('error', failure, context),
  /** Another screen is shown. */
  showView(name: string) {
    describeView(false);
    view = openView(name);
    describeView(true);
  },
  /** Somebody has pressed a control. */
  reportPress: (control: string) => tellEvent('action', { type: 'tap', target: { name: control } }),
};
