import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { type Answer, ask, control, faultsOf, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());

let token = '';
beforeEach(async () => {
  await control(url, 'reset');
  token = await signIn(url, 'new@example.com');
});

const CREATION = `mutation ($payload: CreateWebformInput!) {
  createAdapterWebform(payload: $payload) { uuid } }`;
const openForm = async (payload: object, owner = token) => {
  const answer = await ask(url, CREATION, owner, { variables: { payload } });
  return { ...answer, uuid: (answer.data?.createAdapterWebform as { uuid: string })?.uuid };
};

/** Sends a request without a session, as the page does. */
const send = (field: string, payload: Record<string, unknown>, wanted: string) => {
  const fields = Object.entries(payload).map(
    ([name, value]) => `${name}: ${JSON.stringify(value)}`,
  );
  return ask(url, `mutation { result: ${field}(payload: { ${fields.join(', ')} }) { ${wanted} } }`);
};
const resultOf = ({ data }: Answer) => data?.result as Record<string, unknown>;

interface Portfolio {
  uuid: string;
  connection: { id: number; extra: { last_flow: string } } | null;
  kind: string;
}
async function listConnected(): Promise<Portfolio[]> {
  const query = `{ getDashboards { uuid kind connection { id
    extra { ... on TradeRepublicAdapterConnectionExtra { last_flow } } } } }`;
  const { data } = await ask(url, query, token);
  const portfolios = (data?.getDashboards ?? []) as Portfolio[];
  return portfolios.filter(({ connection }) => connection);
}

test('a form connects the account of its owner once, and only needs its address', async () => {
  const { uuid } = await openForm({ connection_type: 'Bitpanda', flow_type: 'create' });
  const refused = await send('loginBitpanda', { api_key: 'mine', uuid }, 'id');
  assert.deepEqual(faultsOf(refused), { errorCode: 'AUTHENTICATION_ERROR' });
  const login = { api_key: 'sandbox-key', uuid };
  assert.ok(resultOf(await send('loginBitpanda', login, 'id dashboard_id')).dashboard_id);
  assert.deepEqual(faultsOf(await send('loginBitpanda', login, 'id')), {
    errorCode: 'WEBFORM_ALREADY_USED',
  });
  const other = { ...login, uuid: 'guessed' };
  assert.deepEqual(faultsOf(await send('loginBitpanda', other, 'id')), {
    errorCode: 'WEBFORM_NOT_FOUND',
  });
  assert.deepEqual(
    (await listConnected()).map(({ kind }) => kind),
    ['BITPANDA'],
  );
});

test('a login is confirmed, denied or too late in the broker’s application', async () => {
  for (const [name, end] of [
    ['confirm', 'SUCCESS'],
    ['deny', 'DENY'],
    ['late', 'TIMEOUT'],
  ]) {
    const { uuid } = await openForm({ connection_type: 'ScalableScraper', flow_type: 'create' });
    const login = { email: `${name}@example.com`, password: 'sandbox', uuid };
    assert.deepEqual(faultsOf(await send('loginScalable', login, 'id')), {
      errorCode: 'TWO_FA_VALIDATION',
    });
    const statuses = [];
    while (statuses.length === 0 || statuses.at(-1) === 'PENDING') {
      statuses.push(resultOf(await send('validate2FAScalable', { uuid }, 'status')).status);
    }
    assert.equal(statuses.at(-1), end);
    assert.ok(statuses.length > 1);
  }
  assert.equal((await listConnected()).length, 1);
});

const TR = 'TradeRepublicScraper';
const login = { phone: '+4915123456789', pin: '1234' };

async function connect(form: object, isSaved: boolean) {
  const { uuid } = await openForm({ connection_type: TR, ...form });
  await send('loginByWebformTradeRepublic', { ...login, save: isSaved, uuid }, 'errorCode');
  const wrong = { code: '0000', uuid };
  const field = 'confirm2FAByWebformTradeRepublic';
  assert.equal(resultOf(await send(field, wrong, 'errorCode')).errorCode, 'INVALID_TAN');
  const right = await send(field, { ...wrong, code: '2468' }, 'errorCode connection { id }');
  assert.equal(resultOf(right).errorCode, 'NO_ERROR');
}

test('a renewal keeps the portfolio, and needs credentials only if none are stored', async () => {
  for (const isSaved of [false, true]) {
    await control(url, 'reset');
    token = await signIn(url, 'new@example.com');
    await connect({ flow_type: 'create' }, isSaved);
    const [{ uuid: portfolio, connection }] = (await listConnected()) as [Portfolio];
    const renewal = { connection_id: connection?.id, connection_type: TR, flow_type: 'renew' };
    assert.equal(statusOf(await openForm(renewal, await signIn(url))), 404);
    const { uuid } = await openForm(renewal);
    const kept = await send('loginByConnectionWebformTradeRepublic', { uuid }, 'errorCode');
    assert.equal(kept.errors === undefined, isSaved);
    await connect(renewal, isSaved);
    const renewed = await listConnected();
    assert.deepEqual(
      renewed.map((one) => [one.uuid, one.connection?.id, one.connection?.extra.last_flow]),
      [[portfolio, connection?.id, 'renew']],
    );
  }
});

test('an existing portfolio is attached, unless it belongs to another member', async () => {
  const creation = 'mutation { result: createDashboard(payload: { name: "Mine" }) { uuid } }';
  const { uuid } = resultOf(await ask(url, creation, token));
  const form = { dashboard_uuid: uuid, flow_type: 'reattach' };
  assert.equal(statusOf(await openForm({ ...form, connection_type: TR }, await signIn(url))), 404);
  await connect(form, false);
  assert.deepEqual(
    (await listConnected()).map((one) => [one.uuid, one.kind]),
    [[uuid, 'TRADE_REPUBLIC_SCRAPER']],
  );
});
