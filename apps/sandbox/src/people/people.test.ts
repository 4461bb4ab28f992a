import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { createMarket } from '../market/market.ts';
import { readSaved } from '../seed/migrations.ts';
import { createSeed } from '../seed/seed.ts';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());
beforeEach(() => control(url, 'reset'));

// biome-ignore lint/suspicious/noExplicitAny: each question has another answer.
type Profile = Record<string, any>;

const SEEN = `id is_public description followers_count followees_count reported
  following { status send_notification subscription_id } subscribing { id status }
  blocked { id is_hard } watchlist { isin } aggregatedDashboard { is_covered positions { isin units } }`;

async function look(username: string, token?: string): Promise<Profile> {
  const { data } = await ask(url, `{ getProfile(username: "${username}") { ${SEEN} } }`, token);
  return data?.getProfile as Profile;
}

async function run(operation: string, token?: string): Promise<Profile> {
  const answer = await ask(url, `mutation { result: ${operation} }`, token);
  return (answer.data?.result ?? statusOf(answer)) as Profile;
}

const follow = ({ id }: Profile, token: string) =>
  run(`createdFollower(payload: { followee: ${id} }) { id status }`, token);

async function list(operation: string, token?: string) {
  const { data, errors } = await ask(
    url,
    `{ list: ${operation} { count results { username } } }`,
    token,
  );
  assert.ok(data && !errors);
  const { count, results } = data.list as { count: number; results: { username: string }[] };
  return { count, names: results.map(({ username }) => username) };
}

/** On the watchlist of the private profile. */
const ALLIANZ = 'DE0008404005';

/** The parts of a private profile that the reader can see. */
async function see(username: string, token?: string) {
  const { aggregatedDashboard, description, followers_count, id, watchlist } = await look(
    username,
    token,
  );
  assert.ok(typeof description === 'string' && followers_count >= 0);
  const { count } = await list(`getProfiles(followed_by: ${id})`, token);
  const watching = await list(`getProfiles(isin: "${ALLIANZ}")`, token);
  const isWatching = watching.names.includes(username);
  return [aggregatedDashboard !== null, watchlist.length > 0, isWatching, count > 0];
}

test('accepted followers can see a private profile until they are blocked', async () => {
  const [owner, fan] = [
    await signIn(url, 'private@example.com'),
    await signIn(url, 'new@example.com'),
  ];
  const strangers = [undefined, fan, await signIn(url, 'moderator@example.com')];
  for (const stranger of strangers) {
    const { following } = await look('henrik.lund', stranger);
    const isFriend = following?.status === 'accepted';
    assert.deepEqual(await see('henrik.lund', stranger), Array(4).fill(isFriend));
  }

  const asked = await follow(await look('henrik.lund'), fan);
  assert.equal(asked.status, 'pending');
  assert.deepEqual(await see('henrik.lund', fan), Array(4).fill(false));
  assert.equal(
    await run(
      `updatePendingFollower(id: ${asked.id}, payload: { status: "accepted" }) { id }`,
      fan,
    ),
    404,
  );
  await run(
    `updatePendingFollower(id: ${asked.id}, payload: { status: "accepted" }) { id }`,
    owner,
  );
  assert.deepEqual(await see('henrik.lund', fan), Array(4).fill(true));

  const { id } = await look('jonas.keller');
  const block = await run(`createBlockedProfile(payload: { profile: ${id} }) { id }`, owner);
  assert.deepEqual(await see('henrik.lund', fan), Array(4).fill(false));
  assert.equal(await follow(await look('henrik.lund'), fan), 403);
  assert.equal(await run(`deleteBlockedProfile(id: ${block.id})`, fan), 404);
  assert.equal(await run(`deleteBlockedProfile(id: ${block.id})`, owner), true);
  assert.equal((await follow(await look('henrik.lund'), fan)).status, 'pending');
});

test('other members can’t find out who was blocked or muted', async () => {
  const [clara, friend, blocked] = [
    await signIn(url),
    await signIn(url, 'friend@example.com'),
    await signIn(url, 'blocked@example.com'),
  ];
  const { id } = await look('brunofalk');
  const count = (token?: string) =>
    list(`getProfiles(username: "clara.brandt", profileIdToExcludeBlockers: ${id})`, token);
  assert.deepEqual([(await count(friend)).count, (await count()).count], [1, 1]);
  assert.equal((await count(blocked)).count, 0);

  const { following } = await look('clara.brandt', friend);
  await run(
    `updateFollower(id: ${following.subscription_id}, payload: { send_notification: false }) { id }`,
    friend,
  );
  const { data } = await ask(
    url,
    '{ getProfile(username: "amelie.roux") { subscribing { send_notification } } }',
    clara,
  );
  assert.deepEqual(data?.getProfile, { subscribing: { send_notification: null } });
  assert.deepEqual(await list('mutualProfiles(username: "clara.brandt")'), { count: 0, names: [] });
});

test('others see which instruments a member holds, but not the amounts', async () => {
  const own = await ask(
    url,
    '{ getAggregatedDashboard(currency: "EUR") { positions { isin units } } }',
    await signIn(url),
  );
  const positions: Profile[] = (own.data?.getAggregatedDashboard as Profile | null)?.positions;
  const { aggregatedDashboard: shown } = await look('clara.brandt');
  assert.equal(shown.is_covered, true);
  // Custom instruments have one unit for other members.
  const held = positions.filter(({ isin, units }) => units > 0 && !isin.startsWith('_'));
  const ratios = held.map(({ isin, units }) => {
    const seen = shown.positions.find((position: Profile) => position.isin === isin);
    return seen.units / units;
  });
  const [cover = 1] = ratios;
  assert.ok(ratios.length > 10 && Math.abs(cover - 1) > 1e-6);
  assert.ok(ratios.every((ratio) => Math.abs(ratio / cover - 1) < 0.01));
});

test('a follow is counted once for both members, and only they can end it', async () => {
  const [clara, jonas] = [await signIn(url), await signIn(url, 'new@example.com')];
  const before = await look('clara.brandt', jonas);
  const { id } = await follow(before, jonas);
  assert.deepEqual(await follow(before, jonas), { id, status: 'accepted' });
  const during = await look('clara.brandt', jonas);
  assert.equal(during.followers_count, before.followers_count + 1);
  assert.deepEqual(during.following, {
    send_notification: true,
    status: 'accepted',
    subscription_id: id,
  });
  assert.deepEqual((await look('jonas.keller', clara)).subscribing, { id, status: 'accepted' });

  assert.equal(await run(`deleteFollower(id: ${id})`, clara), 404);
  assert.equal(await run(`deleteSubscriber(id: ${id})`, clara), true);
  assert.deepEqual(await look('clara.brandt', jonas), before);
  assert.equal(await follow(await look('jonas.keller'), jonas), 400);
});

test('a suspended member is hidden, and only moderators can suspend', async () => {
  const [friend, moderator] = [
    await signIn(url, 'friend@example.com'),
    await signIn(url, 'moderator@example.com'),
  ];
  const { id } = await look('amelie.roux');
  const shared = await run('shareAggregatedDashboard(payload: { covered: true }) { code }', friend);
  const open = () =>
    ask(url, `{ getSharedAggregatedDashboard(code: "${shared.code}", currency: "EUR") { costs } }`);
  assert.equal(statusOf(await open()), undefined);
  const suspend = (token: string) => run(`suspendProfile(user_id: ${id - 1e9}) { email }`, token);
  assert.equal(await suspend(friend), 403);
  assert.deepEqual(await suspend(moderator), { email: 'friend@example.com' });
  assert.equal(await look('amelie.roux'), null);
  assert.equal(statusOf(await open()), 404);
  assert.deepEqual(await list('getProfiles(search: "Amelie")'), { count: 0, names: [] });
  assert.equal(statusOf(await ask(url, '{ me { id } }', friend)), 401);
  await assert.rejects(signIn(url, 'friend@example.com'));
});

test('members are found without accents, and only suggested while they aren’t followed', async () => {
  const token = await signIn(url);
  assert.deepEqual((await list('getProfiles(search: "ines car")')).names, ['inescaron']);
  assert.deepEqual((await list('getProfiles(search: "@LeoNiek")')).names, ['leoniek']);
  const { count, names } = await list('getFollowSuggestions(limit: 3)', token);
  assert.ok(count > 10 && names.length === 3);
  await follow(await look(names[0] ?? ''), token);
  const { names: later } = await list('getFollowSuggestions(limit: 2)', token);
  assert.deepEqual(later, names.slice(1));
});

test('the pages of 500 new followers contain each one once', async () => {
  const { followers_count, id } = await look('clara.brandt');
  await control(url, 'followers', { email: 'demo@example.com' });
  const names = new Set<string>();
  for (let offset = 0; offset < 600; offset += 50) {
    const page = await list(`getProfiles(followed_by: ${id}, limit: 50, offset: ${offset})`);
    assert.equal(page.count, followers_count + 500);
    for (const name of page.names) {
      names.add(name);
    }
  }
  assert.equal(names.size, followers_count + 500);
});

test('older data get the seeded community and keep their names and addresses', () => {
  const seed = () => createSeed(new Date(), createMarket());
  const [first, ...others] = seed().accounts.slice(0, 6);
  assert.ok(first?.profile);
  first.profile.username = 'GretaSpart';
  const lists = { follows: [], mails: [], portfolios: [], sessions: [] };
  const saved = JSON.stringify({ ...lists, accounts: [first, ...others], version: 2 });
  const reading = readSaved(saved, seed);
  assert.ok(typeof reading === 'object');
  const { state } = reading;
  assert.equal(state.accounts.length, seed().accounts.length - 1);
  const ids = new Set(state.accounts.map(({ id }) => id));
  assert.ok(state.follows.length > 100);
  assert.ok(
    state.follows.every(({ followee, follower }) => ids.has(followee) && ids.has(follower)),
  );
});
