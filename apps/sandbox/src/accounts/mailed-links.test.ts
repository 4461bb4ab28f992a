import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import {
  ask,
  control,
  faultsOf,
  readOutbox,
  signIn,
  signInQuery,
  statusOf,
} from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());
beforeEach(() => control(url, 'reset'));

type Payload = Record<string, unknown>;

const inputs: Record<string, string> = {
  changeEmail: 'ChangeEmailInput',
  changePassword: 'ChangePasswordInput',
  registerUser: 'RegisterInput',
  resendEmail: 'ResendEmailInput',
  resetPassword: 'ResetPasswordInput',
  sendResetPasswordLink: 'SendResetPasswordLinkInput',
  verifyChangedEmail: 'VerifyChangedEmailInput',
  verifyRegistration: 'VerifyRegistrationInput',
};

function send(field: string, payload: Payload, token?: string, headers = {}) {
  const selection = { registerUser: 'id', verifyRegistration: 'token' }[field] ?? 'detail';
  const query = `mutation ($payload: ${inputs[field]}!) {
    ${field}(payload: $payload) { ${selection} }
  }`;
  return ask(url, query, token, { headers, variables: { payload } });
}

/** Opens the link of the newest mail to an address, as the application would. */
async function followLink(email: string) {
  const mail = (await readOutbox(url)).find(({ to }) => to === email);
  assert.ok(mail?.link, `No link was sent to ${email}.`);
  assert.ok(mail.text.includes(mail.link));
  const { origin, pathname, searchParams } = new URL(mail.link);
  assert.equal(origin, url);
  const { email: _, timestamp, ...proof } = Object.fromEntries(searchParams);
  return { pathname, proof: { ...proof, timestamp: Number(timestamp) } };
}

async function statusOfSignIn(email: string, password: string) {
  return statusOf(await ask(url, signInQuery({ email, password })));
}

const newcomer = { email: 'Ada@Example.com', password: 'Compound7' };

test('a registration is complete once its link was opened, and the link works once', async () => {
  const german = { 'accept-language': 'de' };
  assert.equal(statusOf(await send('registerUser', newcomer, undefined, german)), undefined);
  assert.equal(await statusOfSignIn('ada@example.com', 'Compound7'), 400);

  const { pathname, proof } = await followLink('ada@example.com');
  assert.equal(pathname, '/verify-user');
  const { data } = await send('verifyRegistration', proof);
  assert.ok(data);
  const { token } = data.verifyRegistration as { token: string };
  assert.deepEqual(
    (await ask(url, '{ me { email language } getOnboarding { status } }', token)).data,
    {
      me: { email: 'ada@example.com', language: 'de' },
      getOnboarding: { status: null },
    },
  );
  assert.equal(statusOf(await send('verifyRegistration', proof)), 400);
  assert.equal(await statusOfSignIn('ada@example.com', 'Compound7'), undefined);
});

test('an unconfirmed address can be registered again, with another password', async () => {
  await send('registerUser', { ...newcomer, password: 'Squatter8' });
  const former = await followLink('ada@example.com');
  await send('registerUser', newcomer);
  assert.equal(statusOf(await send('verifyRegistration', former.proof)), 400);
  await send('verifyRegistration', (await followLink('ada@example.com')).proof);
  assert.equal(await statusOfSignIn('ada@example.com', 'Squatter8'), 400);
  assert.equal(await statusOfSignIn('ada@example.com', 'Compound7'), undefined);
});

test('only with the right password, the answer says that the address must be confirmed', async () => {
  await send('registerUser', newcomer);
  const signInWith = (password: string) =>
    ask(sandbox.url, signInQuery({ email: 'ada@example.com', password }));
  assert.deepEqual(faultsOf(await signInWith('Compound7')), { email: 'not_confirmed' });
  assert.deepEqual(faultsOf(await signInWith('Squatter8')), {});
});

const refused: [string, Payload, Payload][] = [
  ['a taken address', { email: ' DEMO@example.com' }, { email: 'This address is in use.' }],
  ['no address', { email: 'ada@example' }, { email: 'This is no e-mail address.' }],
  ['a short password', { password: 'Comp7 ' }, { password: ['min_length_error'] }],
  ['a common password', { password: 'Password123!' }, { password: ['secure_error'] }],
  ['the address as password', { password: 'ada@example.com' }, { password: ['secure_error'] }],
];

for (const [name, change, faults] of refused) {
  test(`a registration with ${name} is refused`, async () => {
    const answer = await send('registerUser', { ...newcomer, ...change });
    assert.equal(statusOf(answer), 400);
    assert.deepEqual(faultsOf(answer), faults);
    assert.deepEqual(await readOutbox(url), []);
  });
}

test('a forgotten password is replaced, which signs out every device', async () => {
  const phone = await signIn(url);
  const answers = ['demo@example.com', 'nobody@example.com'].map((email) =>
    send('sendResetPasswordLink', { email }),
  );
  const [known, unknown] = await Promise.all(answers);
  assert.deepEqual(known, unknown);
  assert.equal((await readOutbox(url)).length, 1);

  const { pathname, proof } = await followLink('demo@example.com');
  assert.equal(pathname, '/reset-password');
  const weak = await send('resetPassword', { ...proof, password: '12345678' });
  assert.deepEqual(faultsOf(weak), { password: ['secure_error'] });
  const password = 'Dividend9';
  assert.equal(statusOf(await send('resetPassword', { ...proof, password })), undefined);
  assert.equal(statusOf(await send('resetPassword', { ...proof, password })), 400);
  assert.equal(statusOf(await ask(url, '{ me { id } }', phone)), 401);
  assert.equal(await statusOfSignIn('demo@example.com', password), undefined);
});

const forgeries: [string, (proof: Payload) => Payload, string?][] = [
  ['another account', (proof) => ({ ...proof, user_id: '2' })],
  ['another time', (proof) => ({ ...proof, timestamp: Number(proof.timestamp) + 1 })],
  ['another signature', (proof) => ({ ...proof, signature: 'invented' })],
  ['an old link', (proof) => proof, new Date(Date.now() + 3 * 3_600_000).toISOString()],
];

for (const [name, forge, now = null] of forgeries) {
  test(`a link for a new password is refused with ${name}`, async () => {
    await send('sendResetPasswordLink', { email: 'demo@example.com' });
    const { proof } = await followLink('demo@example.com');
    await control(url, 'clock', { now });
    const answer = await send('resetPassword', { ...forge(proof), password: 'Dividend9' });
    assert.equal(statusOf(answer), 400);
    assert.equal(await statusOfSignIn('demo@example.com', 'Dividend9'), 400);
  });
}

test('a changed password signs out the other devices', async () => {
  const [phone, browser] = [await signIn(url), await signIn(url)];
  const wrong = { old_password: 'wrong', password: 'short', password_confirm: 'other' };
  assert.deepEqual(Object.keys(faultsOf(await send('changePassword', wrong, phone)) as object), [
    'old_password',
    'password',
    'password_confirm',
  ]);
  const password = 'Dividend9';
  const right = { old_password: 'Invest2026!', password, password_confirm: password };
  assert.equal(statusOf(await send('changePassword', right, phone)), undefined);
  assert.equal(statusOf(await ask(url, '{ me { id } }', phone)), undefined);
  assert.equal(statusOf(await ask(url, '{ me { id } }', browser)), 401);
});

test('an address changes when its new mailbox confirms it', async () => {
  const token = await signIn(url);
  const password = 'Invest2026!';
  const taken = { email: 'new@example.com', password: 'wrong' };
  assert.deepEqual(Object.keys(faultsOf(await send('changeEmail', taken, token)) as object), [
    'email',
    'password',
  ]);
  await send('changeEmail', { email: 'typo@example.com', password }, token);
  const typo = await followLink('typo@example.com');
  await send('changeEmail', { email: 'clara@example.com', password }, token);
  await send('resendEmail', { email: 'clara@example.com', email_type: 'VERIFY_NEW_EMAIL' });
  assert.equal(await statusOfSignIn('demo@example.com', password), undefined);

  const { pathname, proof } = await followLink('clara@example.com');
  assert.equal(pathname, '/verify-email');
  const confirm = async (link: Payload, email: string) =>
    statusOf(await send('verifyChangedEmail', { ...link, email, user_id: 1 }));
  assert.equal(await confirm(typo.proof, 'typo@example.com'), 400);
  assert.equal(await confirm(proof, 'typo@example.com'), 400);
  assert.equal(await confirm(proof, 'clara@example.com'), undefined);
  assert.equal(await statusOfSignIn('clara@example.com', password), undefined);
  assert.equal(await statusOfSignIn('demo@example.com', password), 400);
});
