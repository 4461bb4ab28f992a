/*
 * Runs changes, deletions and sign-ins against a real sandbox server and reads the results back
 * through the same API, or from the outbox for mails. The tests share one server, and the reset
 * before each of them undoes what the previous one wrote. So a test signs in anew and sets up its
 * own data.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, faultsOf, readOutbox, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());
beforeEach(() => control(url, 'reset'));

const fields = `country { code name } currency landing language name settings tax_rate`;

function update(payload: unknown, token: string) {
  const query = `mutation ($payload: UserUpdateInput!) {
    updateUser(payload: $payload) { ${fields} }
  }`;
  return ask(url, query, token, { variables: { payload } });
}

test('an update only changes the fields that it contains, and an invalid one changes nothing', async () => {
  const token = await signIn(url);
  const first = { country: 'CH', settings: { return_active: 'relative', own: [1] }, tax_rate: 0.2 };
  await update(first, token);
  // Settings are replaced as a whole: `return_active` from the first update is gone afterwards,
  // while the country and the tax rate stay.
  await update({ landing: 'FEED', last_name: 'Meier', settings: { own: [2] } }, token);
  const expected = {
    country: { code: 'CH', name: 'Switzerland' },
    currency: 'EUR',
    landing: 'FEED',
    language: 'en',
    name: 'Clara Meier',
    settings: { own: [2] },
    tax_rate: 0.2,
  };
  const wrong = {
    country: 'Switzerland',
    currency: 'euro',
    first_name: 'x'.repeat(101),
    language: 'German',
    last_name: 'Right',
    settings: 'relative',
    tax_rate: 20,
  };
  // `last_name` is the one valid field here. It must not be among the faults, and it must not be
  // saved either, so the name read below is still "Clara Meier".
  const { last_name: _, ...faults } = wrong;
  const refused = await update(wrong, token);
  assert.deepEqual(Object.keys(faultsOf(refused) as object), Object.keys(faults));
  assert.deepEqual((await ask(url, `{ me { ${fields} } }`, token)).data, { me: expected });
});

test('feed and notification settings keep the fields that a change doesn’t contain', async () => {
  const token = await signIn(url);
  // The fields of a mutation run one after the other, so `two` already sees the mentions that
  // `one` switched on.
  const answer = await ask(
    url,
    `mutation {
      one: updateNotificationSettings(payload: { mentions: true }) { mentions }
      two: updateNotificationSettings(payload: { comments: true }) { comments mentions reactions }
      updateFeedSettings(payload: { languages: ["de", "pt-BR"] }) { languages }
    }`,
    token,
  );
  assert.deepEqual(answer.data?.two, { comments: true, mentions: true, reactions: false });
  const feed = await ask(url, '{ getFeedSettings { languages } }', token);
  assert.deepEqual(feed.data, { getFeedSettings: { languages: ['de', 'pt-BR'] } });
});

test('deleting an account deletes everything of the member, and nothing of others', async () => {
  // Two sessions of the same member, because the deletion has to end both and not just the one
  // that asks for it.
  const [token, elsewhere] = [await signIn(url), await signIn(url)];
  const other = await signIn(url, 'private@example.com');
  const message =
    'mutation { createFeedback(payload: { feedback_type: FEEDBACK, message: "Hi" }) }';
  await ask(url, message, token);
  await ask(url, message, other);
  const { data } = await ask(url, 'mutation { deleteUser(payload: { reason: "Moved" }) }', token);
  assert.deepEqual(data, { deleteUser: true });

  for (const session of [token, elsewhere]) {
    assert.equal(statusOf(await ask(url, '{ me { id } }', session)), 401);
  }
  await assert.rejects(signIn(url));
  const mails = await readOutbox(url);
  // The member's own "Hi" is gone, the other member's is still there, and the reason stays
  // although its sender is deleted.
  assert.deepEqual(
    mails.map(({ subject, text }) => [subject, text]),
    [
      ['Reason for leaving', 'Moved'],
      ['Feedback from private@example.com', 'Hi'],
    ],
  );
  const { data: rest } = await ask(url, '{ getDashboards { name } }', other);
  assert.ok(rest);
  assert.equal((rest.getDashboards as unknown[]).length, 1);
});
