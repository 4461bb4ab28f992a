import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

interface Campaign {
  activity: { code: string; profile: { username: string } };
  target_link: string;
}

test('an advertisement is shown once in a session, and never as an ordinary post', async () => {
  const token = await signIn(sandbox.url);
  const askFor = async (session: string, offset: number) => {
    const query = `{ ads: getADCampaigns(limit: 2, offset: ${offset}, session: "${session}") { results { target_link activity { code profile { username } } } } }`;
    const { data } = await ask(sandbox.url, query, token);
    return (data as { ads: { results: Campaign[] } }).ads.results;
  };
  const [first, second] = await askFor('morning', 0);
  assert.ok(first && second);
  assert.equal((await fetch(first.target_link)).status, 200);

  const event = `{ event_name: "activity_visited", data: { session: "morning", activity_code: "${first.activity.code}" } }`;
  await ask(sandbox.url, `mutation { analyticsEventTrack(payload: ${event}) }`, token);
  const codes = (await askFor('morning', 1)).map(({ activity }) => activity.code);
  // The application keeps the second one for later.
  assert.ok(
    codes.length === 2 && ![first, second].some(({ activity }) => codes.includes(activity.code)),
  );
  assert.equal((await askFor('evening', 0))[0]?.activity.code, first.activity.code);

  const feed = await ask(
    sandbox.url,
    '{ getActivityFeed(ordering: "recent") { results { activity_type } } }',
    token,
  );
  assert.ok(JSON.stringify(feed.data).includes('OPINION'));
  assert.ok(!JSON.stringify(feed.data).includes('"AD"'));
});
