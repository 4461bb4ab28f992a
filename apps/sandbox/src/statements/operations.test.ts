import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());
const token = await signIn(sandbox.url, 'new@example.com');

async function tell<Data>(query: string, as = token): Promise<Data> {
  const { data, errors } = await ask(sandbox.url, query, as);
  assert.equal(errors, undefined, JSON.stringify(errors));
  return data as Data;
}

test('a statement can only be read by its owner and once, and is deleted afterwards', async () => {
  const { upload } = await tell<{ upload: { upload_id: string; upload_url: string } }>(
    'mutation { upload: createFileUpload(filename: "") { upload_id upload_url } }',
  );
  const body = 'Date,Type,ISIN,Shares,Price\n2024-03-01,Buy,BTC,1,60000';
  assert.equal((await fetch(upload.upload_url, { method: 'PUT', body })).status, 204);

  const read = `mutation { parsed: parseBrokerStatement(file: "${upload.upload_id}") { status } }`;
  const other = await signIn(sandbox.url);
  const answers = [await tell(read, other), await tell(read), await tell(read)];
  const [error, success] = ['error', 'success'].map((status) => ({ parsed: { status } }));
  assert.deepEqual(answers, [error, success, error]);
});

test('the day in a statement matches a transaction that was entered with its time', async () => {
  const { portfolio } = await tell<{ portfolio: { id: number } }>(
    'mutation { portfolio: createDashboard(payload: { name: "By hand" }) { id } }',
  );
  // Half an hour before midnight in the owner's time zone.
  await tell(`mutation { createTransaction(payload: { dashboard: ${portfolio.id}, isin: "BTC", units: 1.5
    price: 9, price_currency: "EUR", timestamp: "2024-03-01T22:30:00Z", transaction_type: "BUYING" }) { id } }`);
  const candidates = [
    '2024-03-01',
    '2024-03-01T22:30:00Z',
    '2024-03-01T10:00:00Z',
    '2024-03-02',
  ].map(
    (time) => `{ isin: "BTC", timestamp: "${time}", transaction_type: "BUYING", units: "1.50" }`,
  );
  const found =
    await tell(`{ checkDuplicatesTransactions(payload: { transactions: [${candidates}] }) {
    duplicates { timestamp }
  } }`);
  const duplicates = [{ timestamp: '2024-03-01' }, { timestamp: '2024-03-01T22:30:00Z' }];
  assert.deepEqual(found, { checkDuplicatesTransactions: { duplicates } });
});
