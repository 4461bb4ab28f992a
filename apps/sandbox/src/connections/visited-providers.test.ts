import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
const back = `${url}/finapi`;
after(() => sandbox.close());

let token = '';
beforeEach(async () => {
  await control(url, 'reset');
  token = await signIn(url, 'new@example.com');
});

async function read<Value>(query: string, variables = {}): Promise<Value> {
  const { data, errors } = await ask(url, query, token, { variables });
  assert.equal(errors?.[0]?.message, undefined);
  assert.ok(data);
  return data.result as Value;
}

/**
 * Fills in the page and presses the buttons. The last answer is the address to which the page
 * leads.
 */
async function visit(page: string, user: string, ...presses: string[]): Promise<string> {
  let next = '';
  for (const input of [
    { pin: '1234', press: 'sign-in', user },
    ...presses.map((press) => ({ press })),
  ]) {
    const response = await fetch(page, { body: JSON.stringify(input), method: 'POST' });
    next = ((await response.json()) as { next: string }).next;
  }
  return next;
}

interface Form {
  connection_id: number | null;
  service_response_body: { errors?: { code: string }[] };
}

async function readForm(form: string): Promise<Form> {
  const query = `query ($token: String) { result: getOpenbankingConnectionForm(token: $token) {
    connection_id service_response_body } }`;
  for (let question = 0; question < 5; question++) {
    const answer = await ask(url, query, token, { variables: { token: form } });
    if (statusOf(answer) !== 404) {
      return answer.data?.result as Form;
    }
  }
  throw new Error('The bank does not answer.');
}

const beginBank = (flow: string, bank = 101) =>
  read<{ location: string; token: string }>(
    `mutation ($payload: OpenbankingConnectionCreateInput!) {
      result: createOpenbankingConnection(payload: $payload) { location token } }`,
    { payload: { bank_id: bank, flow, redirect_url: back } },
  );

interface Portfolio {
  id: number;
  connection: { id: number; is_ready: boolean } | null;
  name: string;
}
const listPortfolios = () =>
  read<Portfolio[]>('{ result: getDashboards { id name connection { id is_ready } } }');

test('a bank fills a portfolio for each account, each account once', async () => {
  const before = await listPortfolios();
  for (const [user, count] of [
    ['investor', 1],
    ['family', 2],
  ] as const) {
    const { location, token: form } = await beginBank('create');
    assert.equal(await visit(location, user, 'allow'), back);
    assert.ok((await readForm(form)).connection_id);
    const brought = (await listPortfolios()).filter(({ connection }) => connection);
    assert.equal(
      brought.length - before.filter(({ connection }) => connection).length,
      count === 1 ? 1 : 3,
    );
    const again = await beginBank('create');
    await visit(again.location, user, 'allow');
    assert.equal(
      (await readForm(again.token)).service_response_body.errors?.[0]?.code,
      'ENTITY_EXISTS',
    );
  }
});

test('of two accounts, one fills the existing portfolio instead of its wallet, and the other one a new one', async () => {
  await read(`mutation { result: createWalletConnection(payload: {
    dashboard_name: "Mine", wallet_address: "ltc1qsandbox4h7n2p9s6d3f8g5j0k", wallet_type: litecoin
  }) { id } }`);
  const mine = (await read<{ id: number }[]>('{ result: getDashboards { id } }')).at(-1);
  const { location, token: form } = await beginBank('reattach');
  await visit(location, 'family', 'allow');
  const { connection_id } = await readForm(form);
  const accounts = await read<{ account_id: number; connection_id: number }[]>(
    '{ result: getOpenbankingBankAccounts { account_id connection_id } }',
  );
  assert.deepEqual(
    accounts.map((account) => account.connection_id),
    [connection_id, connection_id],
  );
  await read(
    `mutation ($payload: OBConnectionBindToDashboardInput!) {
      result: bindDashboard(payload: $payload) { connection_status } }`,
    { payload: { ...accounts[1], dashboard_id: mine?.id } },
  );
  const connected = (await listPortfolios()).filter(({ connection }) => connection);
  assert.deepEqual(
    connected.map(({ connection }) => connection?.id === connection_id),
    [true, false],
  );
});

test('only its owner can renew a connection, and it keeps its portfolio', async () => {
  const created = await beginBank('create');
  await visit(created.location, 'investor', 'allow');
  const { connection_id } = await readForm(created.token);
  const count = (await listPortfolios()).length;
  for (const [user, code] of [
    ['family', 'OTHER_ACCOUNT'],
    ['investor', undefined],
  ] as const) {
    const { location, token: form } = await read<{ location: string; token: string }>(
      `mutation ($payload: OpenbankingConnectionUpdateInput!) {
        result: updateOpenbankingConnection(payload: $payload) { location token } }`,
      { payload: { connection: connection_id, redirect_url: back } },
    );
    await visit(location, user, 'allow');
    const { service_response_body } = await readForm(form);
    assert.equal(service_response_body.errors?.[0]?.code, code);
  }
  assert.equal((await listPortfolios()).length, count);
});

test('one sign-in renews all accounts of a bank', async () => {
  const created = await beginBank('create');
  await visit(created.location, 'family', 'allow');
  const { connection_id } = await readForm(created.token);
  await control(url, 'connections/outdate', {});
  const countOutdated = async () => {
    const connected = await read<{ connection: { extra: { isOutdated?: boolean } } | null }[]>(
      `{ result: getDashboards { connection { extra {
        ... on OpenbankingAdapterConnectionExtra { isOutdated: user_action_required } } } } }`,
    );
    return connected.filter(({ connection }) => connection?.extra.isOutdated).length;
  };
  assert.equal(await countOutdated(), 2);
  const { location } = await read<{ location: string }>(
    `mutation ($payload: OpenbankingConnectionUpdateInput!) {
      result: updateOpenbankingConnection(payload: $payload) { location } }`,
    { payload: { connection: connection_id, redirect_url: back } },
  );
  await visit(location, 'family', 'allow');
  assert.equal(await countOutdated(), 0);
});

const endings: [user: string, presses: string[], end: string, code?: string][] = [
  ['locked', [], back, 'LOCKED'],
  ['blocked', [], back, 'BANK_SERVER_REJECTION'],
  ['saver', ['allow'], back, 'NO_ACCOUNTS'],
  ['lost', [], `${back}/error`],
  ['investor', ['refuse'], `${back}/abort`],
];

for (const [user, presses, end, code] of endings) {
  test(`signing in to the bank as ${[user, ...presses].join(', ')} connects nothing`, async () => {
    const { location, token: form } = await beginBank('create');
    assert.equal(await visit(location, user, ...presses), end);
    if (code) {
      assert.equal((await readForm(form)).service_response_body.errors?.[0]?.code, code);
    }
    assert.ok((await listPortfolios()).every(({ connection }) => !connection));
  });
}

test('codes of Plaid and Flanks connect an account once, and only for its owner', async () => {
  const plaid = await read<{ token: string }>(
    'mutation { result: createLinkToken(payload: { flow: create, slug: "some-broker" }) { token } }',
  );
  const flanks = await read<{ link: string }>(
    'mutation { result: createFlanksWebform(payload: { slug: "some-broker" }) { link } }',
  );
  const ways = [
    [`${url}/connect/plaid?token=${plaid.token}`, 'public_token', 'createPlaidConnection', 'id'],
    [flanks.link, 'code', 'createFlanksConnection', 'slug'],
  ] as const;
  const stranger = await signIn(url, 'demo@example.com');
  for (const [page, key, mutation, field] of ways) {
    const end = new URL(await visit(page, 'investor', 'allow'));
    const query = `mutation { result: ${mutation}(payload: { ${key}: "${end.searchParams.get(key)}" }) { ${field} } }`;
    assert.equal(statusOf(await ask(url, query, stranger)), 400);
    assert.ok(await read(query));
    assert.equal(statusOf(await ask(url, query, token)), 400);
  }
});
