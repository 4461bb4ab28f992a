import type { IncomingMessage, ServerResponse } from 'node:http';
import type { TrackedEvent } from '../events/log.ts';
import { PROFILE_VIEWED } from '../events/names.ts';
import { BadInput, readJsonLines, readJsonObject } from '../http/body.ts';
import { type Route, sendHtml, sendJson } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import { rememberVisit } from '../people/visits.ts';
import type { Services } from '../services.ts';
import { checkFlagMetrics, checkPushReport, readBatch, type SentEvent } from './forms.ts';
import { readReport } from './reports.ts';

/** The answer of Firebase. With this rate, every session from the second start on is monitored. */
const REMOTE_CONFIG = { entries: { datadog_session_sampling_rate: '100' }, state: 'UPDATE' };

/** The services for usage events and monitoring, and a page that shows everything they got. */
export function createEventRoutes(services: Services): Route[] {
  const { clock, events } = services;
  return [
    ['POST', '/events/b', withBody(readJsonObject, takeBatch)],
    ['POST', '/click/*', takeClick],
    ['POST', '/api/v1/push/events', withBody(readJsonObject, takePushReport)],
    ['POST', '/proxy/client/metrics', withBody(readJsonObject, takeFlagMetrics)],
    ['POST', '/monitoring/*', withBody(readJsonLines, takeReports)],
    ['POST', '/remote-config/*', (_, response) => sendJson(response, 200, REMOTE_CONFIG)],
    ['GET', '/sandbox/events', showEvents],
  ];

  /** Accepts events as Segment's interface does. */
  function takeBatch(body: Record<string, unknown>) {
    for (const event of readBatch(body)) {
      events.add(read(event));
      if (event.event === PROFILE_VIEWED) {
        rememberVisit(event.userId, String(event.properties?.username), services);
      }
    }
  }

  /** Accepts reports as Datadog's interface does. */
  function takeReports(reports: object[]) {
    for (const event of reports.flatMap(readReport)) {
      events.add(event);
    }
  }

  /** A link in an e-mail was opened. */
  function takeClick(_: IncomingMessage, response: ServerResponse, path: string) {
    const link = decodeURIComponent(path.replace('/click/', ''));
    const time = clock.now().toISOString();
    events.add({ name: 'link clicked', person: '', service: 'e-mail', time, told: { link } });
    sendJson(response, 200, {});
  }

  /** A push message was opened. */
  function takePushReport(told: Record<string, unknown>, { headers }: IncomingMessage) {
    if (!/^Basic ./.test(headers.authorization ?? '')) {
      throw new BadInput('The credential is missing.');
    }
    checkPushReport(told);
    const time = clock.now().toISOString();
    events.add({ name: 'message opened', person: '', service: 'push', time, told });
  }

  /** The application tells how often it has read feature flags. Nothing uses that here. */
  function takeFlagMetrics(told: Record<string, unknown>, { headers }: IncomingMessage) {
    if (!headers.authorization) {
      throw new BadInput('The key is missing.');
    }
    checkFlagMetrics(told);
  }

  function showEvents(_: IncomingMessage, response: ServerResponse) {
    const explanation =
      'The events that the application has sent, the newest first. It sends usage events every half minute, after twenty events, and when the user leaves it; data for monitoring arrive sooner.';
    const content = [
      `<h1>Usage events</h1><p>${explanation}</p>`,
      ...(events.events.length > 0 ? events.events.map(render) : ['<p>Nothing yet.</p>']),
    ];
    sendHtml(response, 200, renderPage('Usage events', content.join('\n')));
  }
}

/** Answers invalid bodies with the reason. */
function withBody<Body>(
  readBody: (request: IncomingMessage) => Promise<Body>,
  take: (body: Body, request: IncomingMessage) => void,
) {
  return async (request: IncomingMessage, response: ServerResponse) => {
    try {
      take(await readBody(request), request);
      sendJson(response, 200, { success: true });
    } catch (error) {
      if (!(error instanceof BadInput)) {
        throw error;
      }
      sendJson(response, 400, { message: error.message });
    }
  };
}

function read({ anonymousId, context, event, name, timestamp, type, userId, ...rest }: SentEvent) {
  return {
    name: event ?? (type === 'screen' ? `screen ${name}` : String(type)),
    person: userId ? `user ${userId}` : `device ${anonymousId}`,
    service: 'usage',
    time: String(timestamp),
    told: { ...rest.properties, ...rest.traits, ...(context?.traits && { about: context.traits }) },
  } satisfies TrackedEvent;
}

function render({ name, person, service, time, told }: TrackedEvent): string {
  const facts = Object.entries(told).map(
    ([key, value]) => `${key}: ${typeof value === 'string' ? value : JSON.stringify(value)}`,
  );
  const origin = [time.slice(0, 19).replace('T', ' '), service, person].filter(Boolean).join(' · ');
  return `<h2>${escapeHtml(name)}</h2>
<p><small>${escapeHtml(origin)}</small></p>
${facts.length > 0 ? `<article>${escapeHtml(facts.join('\n'))}</article>` : ''}`;
}
