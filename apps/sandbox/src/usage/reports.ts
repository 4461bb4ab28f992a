import type { TrackedEvent } from '../events/log.ts';

interface Report {
  action?: { target?: { name?: string } };
  context?: Record<string, unknown>;
  date?: number;
  error?: { message?: string; source?: string };
  message?: string;
  resource?: { method?: string; status_code?: number; url?: string };
  status?: string;
  type?: string;
  usr?: { id?: string };
  view?: { name?: string };
  _dd?: { document_version?: number };
}

type Description = Pick<TrackedEvent, 'name' | 'told'>;

const KINDS: Record<string, (report: Report) => Description | undefined> = {
  action: ({ action }) => ({ name: `press ${action?.target?.name}`, told: {} }),
  error: ({ context, error }) => ({
    name: 'error',
    told: { message: error?.message, source: error?.source, ...context },
  }),
  resource: ({ resource }) => ({
    name: `request ${resource?.method}`,
    told: { to: resource?.url, status: resource?.status_code },
  }),
  // Later reports of the same view only update its counts.
  view: ({ view, _dd }) =>
    _dd?.document_version === 1 ? { name: `view ${view?.name}`, told: {} } : undefined,
};

/**
 * Converts a report of the monitoring to entries of the event log; empty for reports that only
 * repeat others.
 */
export function readReport(report: Report): TrackedEvent[] {
  const { date = 0, message, status, type, usr } = report;
  const described = type
    ? KINDS[type]?.(report)
    : { name: `log: ${status}`, told: { message } satisfies TrackedEvent['told'] };
  if (!described) {
    return [];
  }
  const person = usr?.id ? `user ${usr.id}` : '';
  return [{ ...described, person, service: 'monitoring', time: new Date(date).toISOString() }];
}
