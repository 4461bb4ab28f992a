/** @jest-environment node */
import { startServer } from '@korvane/testing';
import { sleep } from '@korvane/utils';
import { initI18n } from '../i18n';
import type { ReportNamespaces } from './report-namespaces';

const en = { shared: { save: 'Save', back: 'Back' }, auth: { login: 'Login' } };
const de = { shared: { save: 'Sichern', back: 'Zurück' } };

/** The requests that the service has received, and its answers. */
const requests: string[] = [];
const answers: Record<string, object> = {
  '/p/stable/de/shared': { save: 'Speichern', back: '' },
};
let address: string;
let close = () => {};

beforeAll(async () => {
  const server = await startServer((request, response, body) => {
    requests.push([request.method, request.url, body].filter(Boolean).join(' '));
    const answer = answers[request.url ?? ''];
    response.writeHead(answer ? 200 : 404).end(JSON.stringify(answer));
  });
  address = server.url;
  close = server.close;
});
afterAll(() => close());

test('loads newer texts once, renders them together, and reports used keys', async () => {
  const service = { projectId: 'p', apiKey: 'k', version: 'stable', address };
  const runtime = initI18n({
    lng: 'de',
    resources: { en, de },
    remoteBackendConfig: service,
    lastUsedConfig: { ...service, debounceSubmit: 50 },
  });
  const { reportNamespaces } = runtime as unknown as { reportNamespaces: ReportNamespaces };
  const rerender = jest.fn();
  runtime.on('languageChanged', rerender);

  reportNamespaces.addUsedNamespaces(['shared']);
  expect([runtime.t('save'), runtime.t('auth:login')]).toEqual(['Sichern', 'Login']);
  while (requests.length < 4 || rerender.mock.calls.length === 0) await sleep(10);
  // Long enough for a second render.
  await sleep(400);

  expect(rerender).toHaveBeenCalledTimes(1);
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
