/*
 * Takes one member through the onboarding and checks that the status doesn't go back, neither
 * through a late report of an earlier step nor after the first portfolio is deleted.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

test('the first portfolio completes the onboarding', async () => {
  const token = await signIn(sandbox.url, 'fresh@example.com');
  const read = async () => (await ask(sandbox.url, '{ getOnboarding { status } }', token)).data;
  const report = (status: string) =>
    ask(
      sandbox.url,
      `mutation { updateOnboarding(payload: { status: "${status}" }) { status } }`,
      token,
    );
  // The second one comes from another device.
  for (const step of ['CREATE_PROFILE', 'PICK_INTERESTS']) await report(step);
  // `PICK_INTERESTS` comes before `CREATE_PROFILE` in the order of the steps, so the second report
  // is ignored.
  assert.deepEqual(await read(), { getOnboarding: { status: 'CREATE_PROFILE' } });

  const { data } = await ask(
    sandbox.url,
    'mutation { createDashboard(payload: { name: "First" }) { uuid } }',
    token,
  );
  const finished = { getOnboarding: { status: 'COMPLETED' } };
  assert.deepEqual(await read(), finished);
  const created = data?.createDashboard as { uuid: string } | undefined;
  await ask(sandbox.url, `mutation { deleteDashboard(uuid: "${created?.uuid}") }`, token);
  // The completed status must outlast the portfolio that brought it about.
  assert.deepEqual(await read(), finished);
  // From a device that was offline.
  await report('CREATE_PROFILE');
  assert.deepEqual(await read(), finished);
});
