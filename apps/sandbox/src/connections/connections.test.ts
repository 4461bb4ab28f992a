import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { type Answer, ask, control, faultsOf, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

let token: string;
beforeEach(async () => {
  await control(sandbox.url, 'reset', { now: '2026-05-06T10:00:00Z' });
  token = await signIn(sandbox.url, 'new@example.com');
});

const ETHEREUM = '0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52';
const HOLDINGS = { ETH: 3.25, LINK: 180, SHIB: 2_500_000 };

test('a wallet fills the last portfolio of the list once, when its data are available', async () => {
  const id = await connectWallet();
  const [dashboard] = (await listDashboards()).slice(-1);
  assert.deepEqual(dashboard?.connection, { id, extra: { last_flow: 'create' }, is_ready: false });
  const { uuid } = dashboard ?? { uuid: '' };
  assert.deepEqual(await readHoldings(uuid), {});
  assert.deepEqual(await askUntilReady(id), [false, false, true]);
  assert.deepEqual(await readHoldings(uuid), HOLDINGS);

  await tell(
    `mutation { updateAdapterConnection(connection_id: ${id}, connection_type: Wallet) { id } }`,
  );
  assert.deepEqual(await askUntilReady(id), [false, false, true]);
  assert.deepEqual(await readHoldings(uuid), HOLDINGS);
  const { list } = await tell<{ list: { count: number } }>(
    `{ list: getDashboardTransactions(uuid: "${uuid}") { count } }`,
  );
  assert.equal(list.count, 3);
});

test('an update removes transactions that were entered by hand, and only this is a notice', async () => {
  const id = await connectWallet();
  await askUntilReady(id);
  assert.deepEqual(await listBookings(), []);
  const [dashboard] = (await listDashboards()).slice(-1);
  await tell(
    'mutation ($payload: TransactionCreateInput!) { createTransaction(payload: $payload) { id } }',
    {
      payload: {
        dashboard: dashboard?.id,
        isin: 'ETH',
        price: 2000,
        price_currency: 'EUR',
        timestamp: '2026-05-05T12:00:00Z',
        transaction_type: 'BUYING',
        units: 1,
      },
    },
  );
  await tell(
    `mutation { updateAdapterConnection(connection_id: ${id}, connection_type: Wallet) { id } }`,
  );
  await askUntilReady(id);
  assert.deepEqual(await readHoldings(dashboard?.uuid ?? ''), HOLDINGS);
  assert.equal((await listBookings()).length, 1);
});

test('a connection is only visible to its owner, and its portfolio is kept when it is removed', async () => {
  const id = await connectWallet();
  await askUntilReady(id);
  const address = `connection_id: ${id}, connection_type: Wallet`;
  const deletion = `mutation { deleteAdapterConnection(${address}, deleteDashboard: false) }`;
  const other = await signIn(sandbox.url);
  for (const operation of [
    deletion,
    `{ getAdapterConnection(id: ${id}, connection_type: Wallet) { id } }`,
  ]) {
    assert.equal(statusOf(await ask(sandbox.url, operation, other)), 404);
  }
  await tell(deletion);
  const [dashboard] = (await listDashboards()).slice(-1);
  assert.equal(dashboard?.connection, null);
  assert.deepEqual(await readHoldings(dashboard?.uuid ?? ''), HOLDINGS);
});

const refusals: [name: string, operation: string][] = [
  ['an unknown address', createWallet('0x00', 'ethereum')],
  ['another chain', createWallet(ETHEREUM, 'bitcoin')],
  [
    'a wrong key',
    'mutation { createBinanceConnection(payload: { api_key: "sandbox-key", api_secret: "x" }) { id } }',
  ],
  [
    'a made-up token',
    'mutation { createCoinbaseConnection(payload: { access_token: "x" }) { id } }',
  ],
];

test('a refused connection creates no portfolio', async () => {
  for (const [name, operation] of refusals) {
    assert.equal(statusOf(await ask(sandbox.url, operation, token)), 400, name);
  }
  assert.equal((await listDashboards()).length, 1);
});

test('two members can connect the same wallet, but each of them only once', async () => {
  const create = createWallet(ETHEREUM, 'ethereum');
  for (const member of [token, await signIn(sandbox.url)]) {
    assert.equal((await ask(sandbox.url, create, member)).errors, undefined);
    const again = await ask(sandbox.url, create, member);
    assert.deepEqual(faultsOf(again), { detail: 'Connection already exists.' });
  }
});

test('a consent at Coinbase can be used once, and an account is connected once', async () => {
  const accessToken = await consent();
  const create = `mutation { createCoinbaseConnection(payload: { access_token: "${accessToken}" }) { id } }`;
  await tell(create);
  const again = await ask(sandbox.url, create, token);
  assert.deepEqual(faultsOf(again), { detail: 'Connection already exists.' });
});

async function consent(): Promise<string> {
  const query = new URLSearchParams({
    choice: 'Savings',
    redirect_uri: `${sandbox.url}/signed-in.html`,
    response_type: 'code',
    state: 's',
  });
  const page = `${sandbox.url}/exchanges/coinbase/oauth`;
  const answer = await fetch(`${page}/authorize?${query}`, { method: 'POST', redirect: 'manual' });
  const back = new URL(answer.headers.get('location') ?? '').searchParams;
  assert.equal(back.get('state'), 's');
  const redeem = () =>
    fetch(`${page}/token`, {
      method: 'POST',
      body: JSON.stringify({ code: back.get('code'), grant_type: 'authorization_code' }),
    });
  const { access_token } = await (await redeem()).json();
  assert.equal((await redeem()).status, 400);
  return access_token;
}

function createWallet(address: string, chain: string): string {
  return `mutation {
    connection: createWalletConnection(payload: {
      dashboard_name: "Metamask - ETH", wallet_address: "${address}", wallet_type: ${chain}
    }) { id }
  }`;
}

async function connectWallet(): Promise<number> {
  const { connection } = await tell<{ connection: { id: number } }>(
    createWallet(ETHEREUM, 'ethereum'),
  );
  return connection.id;
}

async function askUntilReady(id: number): Promise<boolean[]> {
  const { connection } = await tell<{ connection: { is_ready: boolean } }>(
    `{ connection: getAdapterConnection(id: ${id}, connection_type: Wallet) { is_ready } }`,
  );
  return connection.is_ready ? [true] : [false, ...(await askUntilReady(id))];
}

/** The notices about transactions that were booked without the member. */
async function listBookings(): Promise<unknown[]> {
  const { list } = await tell<{ list: { results: { notification_type: string }[] } }>(
    '{ list: getNotifications { results { notification_type } } }',
  );
  return list.results.filter((notice) => notice.notification_type.startsWith('AUTOMATIC'));
}

interface Dashboard {
  id: number;
  connection: unknown;
  uuid: string;
}

async function listDashboards(): Promise<Dashboard[]> {
  const { list } = await tell<{ list: Dashboard[] }>(`{
    list: getDashboards {
      id uuid
      connection { id is_ready extra { ... on WalletAdapterConnectionExtra { last_flow } } }
    }
  }`);
  return list;
}

async function readHoldings(uuid: string): Promise<Record<string, number>> {
  const { dashboard } = await tell<{ dashboard: { positions: { isin: string; units: number }[] } }>(
    `{ dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") { positions { isin units } } }`,
  );
  return Object.fromEntries(dashboard.positions.map(({ isin, units }) => [isin, units]));
}

async function tell<Data = unknown>(query: string, variables = {}): Promise<Data> {
  const answer: Answer = await ask(sandbox.url, query, token, { variables });
  assert.deepEqual(answer.errors, undefined);
  return answer.data as Data;
}
