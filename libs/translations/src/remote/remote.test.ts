/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { sleep } from '@korvane/utils';
import { initI18n } from '../i18n';
import type { ReportNamespaces } from './report-namespaces';

const en = { shared: { save: 'Save', back: 'Back' }, auth: { login: 'Login' } };
const de = { shared: { save: 'Sichern', back: 'Zurück' } };

/** What the service was asked and told, and what it answers. */
const requests: string[] = [];
const answers: Record<string, object> = {
  '/p/stable/de/shared': { save: 'Speichern', back: '' },
};
let server: Server;
let address: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const body = await new Response(request as never).text();
    requests.push([request.method, request.url, body].filter(Boolean).join(' '));
    const answer = answers[request.url ?? ''];
    response.writeHead(answer ? 200 : 404).end(JSON.stringify(answer));
  }).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

test('newer texts arrive once for each language, are drawn together, and used keys are told', async () => {
  const service = { projectId: 'p', apiKey: 'k', version: 'stable', address };
  const runtime = initI18n({
    lng: 'de',
    resources: { en, de },
    remoteBackendConfig: service,
    lastUsedConfig: { ...service, debounceSubmit: 50 },
  });
  const { reportNamespaces } = runtime as unknown as { reportNamespaces: ReportNamespaces };
  const redraw = jest.fn();
  runtime.on('languageChanged', redraw);

  reportNamespaces.addUsedNamespaces(['shared']);
  expect([runtime.t('save'), runtime.t('auth:login')]).toEqual(['Sichern', 'Login']);
  while (requests.length < 4 || redraw.mock.calls.length === 0) await sleep(10);
  // A second drawing would have come by then.
  await sleep(400);

  expect(redraw).toHaveBeenCalledTimes(1);
  expect([runtime.t('save'), runtime.t('back'), runtime.t('auth:login')]).toEqual([
    'Speichern',
    'Zurück',
    'Login',
  ]);
  expect(reportNamespaces.getUsedNamespaces()).toEqual(['shared', 'auth']);
  expect(requests.sort()).toEqual([
    'GET /p/stable/de/auth',
    'GET /p/stable/de/shared',
    'POST /used/p/stable/en/auth ["login"]',
    'POST /used/p/stable/en/shared ["save"]',
  ]);
});
