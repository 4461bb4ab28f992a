/*
 * Tests posts, comments, votes, reactions and mentions through the API of a running sandbox, above
 * all who may see or change what. The tests share one server that is reset before each of them, so
 * they can rely on the sample members and posts but not on each other. Most of them sign in as
 * several members, write something as one, and compare what the others get. `read` is for requests
 * that must succeed, while `ask` with `statusOf` is for those whose refusal is part of the test.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());
beforeEach(() => control(sandbox.url, 'reset'));

/**
 * Queries name their field `result` by an alias, so this can return the value of whichever field
 * was asked for. An error fails the test and shows the query.
 */
async function read<Result>(query: string, token?: string): Promise<Result> {
  const { data, errors } = await ask(sandbox.url, query, token);
  assert.equal(errors, undefined, query);
  return data?.result as Result;
}

/**
 * A GraphQL literal and not JSON, hence the keys without quotes. The doubled backslash leaves an
 * escape for GraphQL, which turns it into the line break at the end of the text.
 */
const TEXT = '{ ops: [{ insert: "A word\\n" }] }';

/**
 * Further fields are pasted in as GraphQL text. Without them a comma is left over, which is fine
 * because GraphQL ignores commas.
 */
async function write(token: string, fields = ''): Promise<string> {
  const payload = `{ activity_type: "OPINION", description_delta: ${TEXT}, ${fields} }`;
  const mutation = `mutation { result: createActivity(payload: ${payload}) { code } }`;
  return (await read<{ code: string }>(mutation, token)).code;
}

test('only the author and accepted followers can read a private post, in every query', async () => {
  const [author, fan, stranger] = await Promise.all(
    ['private@example.com', 'new@example.com', 'friend@example.com'].map((email) =>
      signIn(sandbox.url, email),
    ),
  );
  const code = await write(author ?? '', 'access_type: "PRIVATE"');
  const { id } = await read<{ id: number }>(
    `mutation { result: createComment(payload: { activity: "${code}", message: "Me too" }) { id } }`,
    author,
  );
  const profile = await read<{ id: number }>(
    '{ result: getProfile(username: "henrik.lund") { id } }',
  );
  // The author's profile is private, so following it only creates a request. Until the author
  // accepts it, the fan has to be treated like the stranger.
  const follow = `mutation { result: createdFollower(payload: { followee: ${profile.id} }) { id status } }`;
  const request = await read<{ id: number; status: string }>(follow, fan);
  assert.equal(request.status, 'pending');

  // Each of these names the post or its comment by code or id, so each could reveal that it
  // exists. A refusal must be 401 or 404; a 403 would confirm the post and fails the match below.
  const direct = [
    `{ getActivity(code: "${code}") { code } }`,
    `{ getComment(id: ${id}) { id } }`,
    `{ getActivityReactions(code: "${code}") { count } }`,
    `mutation { bookmarkActivity(code: "${code}") }`,
    `mutation { reportContent(payload: { content_id: "${code}", content_type: "activity.activity" }) { content_id } }`,
    `mutation { createComment(payload: { activity: "${code}", message: "Hm" }) { id } }`,
    `mutation { createReaction(payload: {
      content_type: "activity.activitycomment", object_id: ${id}, reaction_type: ":rocket:"
    }) { id } }`,
  ];
  // Lists must leave the post out without an error. The search would find it by its text, "A
  // word".
  const lists = [
    '{ result: getActivities(profile: "henrik.lund") { results { code } } }',
    '{ result: getActivities(search: "a word") { results { code } } }',
    '{ result: getActivityFeed(ordering: "recent", languages: ["en"]) { results { code } } }',
  ];
  // Without a token, the request comes from a visitor who isn't signed in.
  for (const token of [undefined, stranger, fan]) {
    for (const query of direct) {
      assert.match(String(statusOf(await ask(sandbox.url, query, token))), /40[14]/, query);
    }
    for (const query of lists) {
      const { results } = await read<{ results: { code: string }[] }>(query, token);
      assert.ok(!results.some((post) => post.code === code), query);
    }
    const comments = `{ result: getComments(activity: "${code}") { count } }`;
    assert.deepEqual(await read(comments, token), { count: 0 });
  }
  const accept = `mutation { updatePendingFollower(id: ${request.id}, payload: { status: "accepted" }) { id } }`;
  assert.equal((await ask(sandbox.url, accept, author)).errors, undefined);
  for (const token of [author, fan]) {
    // The same list that hid the post before now has to contain it, which also shows that the
    // checks above didn't pass just because of a wrong query.
    const { results } = await read<{ results: { code: string }[] }>(lists[0] ?? '', token);
    assert.ok(results.some((post) => post.code === code));
  }
});

test('other members can’t learn the amount of a purchase', async () => {
  const demo = await signIn(sandbox.url);
  const trades =
    '{ result: getActivities(activity_type: "SELL_TRANSACTION", profile: "clara.brandt") { results { data transaction { units covered_amount price } } } }';
  type Trades = { results: { transaction: { units: number | null; price: number } }[] };
  // The same query is sent as the author and as a visitor, so both first results are the same
  // trade, seen from two sides.
  const [own] = (await read<Trades>(trades, demo)).results;
  const [seen] = (await read<Trades>(trades)).results;
  assert.ok(Number(own?.transaction.units) > 0);
  assert.equal(seen?.transaction.units, null);
  assert.equal(seen?.transaction.price, own?.transaction.price);
  // Searches the whole answer for the number, because the units could also slip out through
  // `data`, which the query asks for as well.
  assert.doesNotMatch(JSON.stringify(seen), new RegExp(String(own?.transaction.units)));

  // There is no market price for a watch, so its price is the purchase price.
  const watch = '_CUSTOM_collectable_1';
  const { results } = await read<{ results: { id: number }[] }>(
    `{ result: getDashboardAggregatedTransactions(isin: "${watch}") { results { id } } }`,
    demo,
  );
  const code = await write(demo, `transaction: { id: ${results[0]?.id} }`);
  const post = `{ result: getActivity(code: "${code}") { transaction { isin price units } } }`;
  assert.deepEqual(await read(post), { transaction: { isin: watch, price: null, units: null } });
});

// The second entry shares all portfolios at once. "UUID" is a placeholder that the test replaces
// with the id of the portfolio that holds the trade.
for (const [how, share] of [
  ['', 'shareDashboard(uuid: "UUID", payload: { covered: true })'],
  [' together with others', 'shareAggregatedDashboard(payload: { covered: true })'],
]) {
  test(`a trade shows its amount until its portfolio is shared covered${how}`, async () => {
    const demo = await signIn(sandbox.url);
    const [own, other] = await read<{ id: number; uuid: string }[]>(
      '{ result: getDashboards { id uuid } }',
      demo,
    );
    const { results } = await read<{ results: { id: number; units: number }[] }>(
      `{ result: getDashboardTransactions(uuid: "${own?.uuid}", limit: 1) { results { id units } } }`,
      demo,
    );
    const [trade] = results;
    // Two posts about the same trade: one hides the amount by its own setting, the other doesn't.
    const post = (isCovered: boolean) =>
      write(demo, `transaction: { id: ${trade?.id}, covered_amount: ${isCovered} }`);
    const [covered, open] = [await post(true), await post(false)];
    const readTrade = async (code: string, token?: string) => {
      const fields = 'covered_amount prevent_show_amount units';
      const query = `{ result: getActivity(code: "${code}") { transaction { ${fields} } } }`;
      // The values come in the order of the requested fields: `covered_amount`,
      // `prevent_show_amount`, `units`. So [true, false, null] is a post that hides its amount by
      // its own choice.
      return Object.values((await read<{ transaction: object }>(query, token)).transaction);
    };
    const shareAs = (mutation: string) => read(`mutation { result: ${mutation} { code } }`, demo);

    // Neither of these may affect the open post: the first covers a different portfolio, and the
    // second shares all of them with their amounts.
    await shareAs(`shareDashboard(uuid: "${other?.uuid}", payload: { covered: true })`);
    await shareAs('shareAggregatedDashboard(payload: { covered: false })');
    assert.deepEqual(await readTrade(covered), [true, false, null]);
    assert.deepEqual(await readTrade(covered, demo), [true, false, trade?.units]);
    assert.deepEqual(await readTrade(open), [false, false, trade?.units]);
    await shareAs(`${share?.replace('UUID', own?.uuid ?? '')}`);
    // The post's own `covered_amount` is still false. It is the covered portfolio that now hides
    // the units, even in a post that was written before.
    assert.deepEqual(await readTrade(open), [true, true, null]);
  });
}

test('posts about trades disappear when their author makes the profile private', async () => {
  const token = await signIn(sandbox.url);
  const change = (isPublic: boolean) =>
    ask(
      sandbox.url,
      `mutation { updateProfile(username: "clara.brandt", payload: { is_public: ${isPublic} }) { id } }`,
      token,
    );
  // Reads without a token, as the change matters to visitors and not to the author.
  const tell = async () => {
    const { results } = await read<{ results: { source: string }[] }>(
      '{ result: getActivities(profile: "clara.brandt") { results { source } } }',
    );
    return new Set(results.map(({ source }) => source));
  };
  const before = await tell();
  await change(false);
  const after = await tell();
  await change(true);
  // The other posts of the profile have to remain, so an empty list would fail here instead of
  // passing as "no trades".
  assert.ok(before.has('SYSTEM') && after.size > 0 && !after.has('SYSTEM'));
});

test('only authors and moderators can change posts and comments', async () => {
  const [author, other, moderator, trader] = await Promise.all(
    ['new', 'friend', 'moderator', 'demo'].map((name) =>
      signIn(sandbox.url, `${name}@example.com`),
    ),
  );
  const code = await write(author ?? '', '');
  const create = (payload: string) =>
    `mutation { createActivity(payload: { activity_type: "SHARED", ${payload} }) { code } }`;
  const trades = '{ result: getTransactions(limit: 1) { results { id } } }';
  const { results } = await read<{ results: { id: number }[] }>(trades, trader);
  // One mutation for two cases: it is refused with 400 for a member who doesn't own the
  // transaction, and works for the trader who does.
  const trade = create(`description_delta: ${TEXT}, transaction: { id: ${results[0]?.id} }`);
  const { results: seen } = await read<{ results: { media: { id: number }[] }[] }>(
    '{ result: getActivities { results { media { id } } } }',
  );
  // A picture from the sample posts, so the author of the new post has no right to delete it.
  const [picture] = seen.flatMap(({ media }) => media);
  const change = (payload: string) =>
    `mutation { updateActivity(code: "${code}", payload: { ${payload} }) { code } }`;
  const comment = await read<{ id: number }>(
    `mutation { result: createComment(payload: { activity: "${code}", message: "Well." }) { id } }`,
    other,
  );
  const reword = `mutation { updateComment(id: ${comment.id}, payload: { message: "Hm." }) { id } }`;
  // The order matters, because later cases build on earlier ones. The post is attached by another
  // member while it is public, then made private, after which even its author can't attach it.
  // Then it is deleted, and the last query finds nothing. An undefined status means that the
  // request succeeds, and a case without a token comes from a visitor.
  const cases: [status: number | undefined, query: string, token?: string][] = [
    [403, reword, author],
    [undefined, reword, moderator],
    [403, `mutation { deleteComment(id: ${comment.id}) }`, trader],
    [undefined, reword, other],
    [401, `mutation { deleteActivity(code: "${code}") }`],
    [403, `mutation { deleteActivity(code: "${code}") }`, other],
    [403, `mutation { pinActivity(code: "${code}") }`, moderator],
    [403, change(`description_delta: ${TEXT}`), other],
    [
      403,
      `mutation { createMediaActivity(payload: { activity: "${code}", file: "x" }) { id } }`,
      other,
    ],
    [403, `mutation { deleteMediaActivity(id: ${picture?.id}) }`, author],
    [400, trade, other],
    [undefined, trade, trader],
    [403, change('untrended: true'), author],
    [400, change('description_delta: { ops: [{ insert: 1 }] }'), author],
    [400, change('isins: ["XX0000000000"]'), author],
    [undefined, change('untrended: true'), moderator],
    [undefined, create(`attached: "${code}"`), other],
    [undefined, change('access_type: "PRIVATE"'), author],
    [400, create(`attached: "${code}"`), author],
    [undefined, `mutation { deleteActivity(code: "${code}") }`, author],
    [404, `{ getActivity(code: "${code}") { code } }`, author],
  ];
  // One after the other and not in parallel, to keep that order.
  for (const [status, query, token] of cases) {
    assert.equal(statusOf(await ask(sandbox.url, query, token)), status, query);
  }
});

const EMPTY = { deleted: true, message: '', profile: null };
/**
 * What happens to the member, who does it, the mutation, and the top-level comments that the
 * reader sees afterwards. USER and ID are placeholders for the two ids of the member's profile.
 * After a hard block nothing is left, because here the reader is the one who blocks, and the
 * answers disappear with the comment.
 */
const goings: [string, who: string, string, left: object[]][] = [
  ['has left', 'new', 'deleteUser(payload: {})', [EMPTY]],
  ['was suspended', 'moderator', 'suspendProfile(user_id: USER) { email }', [EMPTY]],
  [
    'was blocked',
    'demo',
    'createBlockedProfile(payload: { profile: ID, is_hard: true }) { id }',
    [],
  ],
];
for (const [how, who, going, left] of goings) {
  test(`answers to a member who ${how} are counted as they are shown`, async () => {
    // For the deletion, `who` is the leaving member, so the doer is then a second session of the
    // same account.
    const [reader, leaver, other, doer] = (await Promise.all(
      ['demo', 'new', 'friend', who].map((name) => signIn(sandbox.url, `${name}@example.com`)),
    )) as [string, string, string, string];
    const code = await write(reader);
    const comment = (token: string, parent: number | null = null) =>
      read<{ id: number }>(
        `mutation { result: createComment(payload: { activity: "${code}", message: "Hm", parent: ${parent} }) { id } }`,
        token,
      );
    // Builds a thread in which the member answers the own comment and someone else answers that,
    // plus a second comment without answers. The first comment therefore stays as an empty one,
    // although its only direct answer is by the same member, while the second disappears.
    const { id: first } = await comment(leaver);
    await comment(leaver);
    const { id: own } = await comment(leaver, first);
    await comment(other, own);

    const { id, user_id } = await read<{ id: number; user_id: number }>(
      '{ result: getProfile(username: "jonas.keller") { id user_id } }',
    );
    await read(
      `mutation { result: ${going.replace('USER', `${user_id}`).replace('ID', `${id}`)} }`,
      doer,
    );
    const post = await read<{ count_comments: number }>(
      `{ result: getActivity(code: "${code}") { count_comments } }`,
      reader,
    );
    const list = await read<{ results: object[] }>(
      `{ result: getComments(activity: "${code}", parent__isnull: true) { results { deleted message profile { id } } } }`,
      reader,
    );
    // The count has to match the list of top-level comments: 1 for the emptied comment, even
    // though there are answers below it, and 0 after the block.
    assert.deepEqual([post.count_comments, list.results], [left.length, left]);
  });
}

test('a mention whose text and target differ is refused', async () => {
  const token = await signIn(sandbox.url);
  const code = await write(token);
  const comment = (message: string) =>
    `createComment(payload: { activity: "${code}", message: "${message}" }) { id }`;
  const { id } = await read<{ id: number }>(`mutation { result: ${comment('Hm')} }`, token);
  // The scheme follows from type and value, as in "<security:AAPL:US0378331005>", unless the
  // mention brings its own.
  const rich = ([type, value, scheme = `<${type}:${value}>`]: (typeof mentions)[number][1]) =>
    `description_delta: { ops: [{ insert: "$AAPL", attributes: { mention: {
      scheme: "${scheme}", type: "${type}", value: "${value}"
    } } }] }`;
  // For a security, the text stands before the colon and the target after it. The text may be
  // empty or the instrument's name, but not the name of another one: "Germany 4 % 2037" is refused
  // for the bond that "Germany 1.7 % 2032" fits. A third entry sets a scheme that differs from the
  // usual form, and it has to name the same target as the value.
  const mentions: [isTrue: boolean, [type: string, value: string, scheme?: string]][] = [
    [true, ['security', 'AAPL:US0378331005']],
    [true, ['security', ':DE0001102606']],
    [true, ['security', 'Germany 1.7 % 2032:DE0001102606']],
    [false, ['security', 'Germany 4 % 2037:DE0001102606']],
    [true, ['hashtag', 'gold', '#gold']],
    [false, ['security', 'AAPL:BTC']],
    [false, ['security', 'AAPL|BTC']],
    [false, ['security', 'AAPL:US0378331005', '<security:BTC:BTC>']],
    [false, ['profile', 'clara.brandt', '<profile:mallory>']],
  ];
  for (const [isTrue, mention] of mentions) {
    const [type, value, scheme] = mention;
    const tagged = `Buy <${type}:${value}>`;
    // Plain text has no separate scheme that could differ, so mentions with their own scheme are
    // only tried in the two rich texts. The others are also tried in comments and in a profile
    // description.
    for (const change of [
      `createActivity(payload: { activity_type: "OPINION", ${rich(mention)} }) { code }`,
      `updateActivity(code: "${code}", payload: { ${rich(mention)} }) { code }`,
      ...(scheme
        ? []
        : [
            comment(tagged),
            `updateComment(id: ${id}, payload: { message: "${tagged}" }) { id }`,
            `updateProfile(username: "clara.brandt", payload: { description: "${tagged}" }) { id }`,
          ]),
    ]) {
      const answer = await ask(sandbox.url, `mutation { ${change} }`, token);
      assert.equal(statusOf(answer), isTrue ? undefined : 400, change);
    }
  }
});

test('each member has one vote in a poll and one reaction to a post', async () => {
  const [token, elsewhere] = await Promise.all([
    signIn(sandbox.url, 'new@example.com'),
    signIn(sandbox.url, 'friend@example.com'),
  ]);
  const [one, other] = ['US0378331005', 'US5949181045'];
  const payload = `{ activity_type: "INVESTMENT_DECISION", description_delta: ${TEXT}, isins: ["${one}", "${other}"] }`;
  const { code, id } = await read<{ code: string; id: number }>(
    `mutation { result: createActivity(payload: ${payload}) { code id } }`,
    token,
  );
  // Uses `ask`, because one of the votes below has to be refused, whereas each reaction has to
  // succeed.
  const vote = (isin: string, as = elsewhere) =>
    ask(sandbox.url, `mutation { createActivityVote(code: "${code}", vote_isin: "${isin}") }`, as);
  const react = (type: string, as = elsewhere) =>
    read(
      `mutation { result: createReaction(payload: {
        content_type: "activity.activity", object_id: ${id}, reaction_type: "${type}"
      }) { id } }`,
      as,
    );
  // After the first two votes, the first instrument has 2. The third vote moves the second
  // member's to the other instrument, which leaves 1 for each.
  await vote(one, token);
  await vote(one);
  await vote(other);
  // Bitcoin isn't among the instruments of this poll. The refused vote must also leave the earlier
  // one in place, as `profile_vote` shows below.
  assert.equal(statusOf(await vote('BTC')), 400);
  // The same for reactions: both members start with ":shaka:", then one of them switches to
  // ":rocket:", so each type ends with a count of 1.
  await react(':shaka:', token);
  await react(':shaka:');
  await react(':rocket:');
  const poll = `{ result: getActivity(code: "${code}") {
    profile_vote reactions { reaction_type count } votes { isin count }
  } }`;
  assert.deepEqual(await read(poll, elsewhere), {
    profile_vote: other,
    reactions: [':shaka:', ':rocket:'].map((reaction_type) => ({ reaction_type, count: 1 })),
    votes: [one, other].map((isin) => ({ isin, count: 1 })),
  });
});

test('trending posts that were seen come last, the latest at the end', async () => {
  const token = await signIn(sandbox.url, 'new@example.com');
  const feed = `{ result: getActivityFeed(ordering: "trending", languages: ["en"]) { results { code } } }`;
  const list = async () =>
    (await read<{ results: { code: string }[] }>(feed, token)).results.map(({ code }) => code);
  const see = (code: string) =>
    read(
      `mutation { result: createActivityExclusion(payload: { activities: ["${code}"], exclusion_type: "TRENDING" }) }`,
      token,
    );
  const [first = '', second = '', ...others] = await list();
  // The first post is seen twice, and its latest time counts. From A, B, C the order becomes C, B,
  // A, whereas counting the first time would give C, A, B.
  for (const code of [first, second, first]) await see(code);
  assert.deepEqual(await list(), [...others, second, first]);
});

test('pictures keep their proportions', async () => {
  const sizes = '{ width: 1280, height: 960, _note: "feed" }';
  const { results } = await read<{
    results: { media: { thumbnails: { height: number; url: string; width: number }[] }[] }[];
  }>(
    `{ result: getActivities { results { media { thumbnails(configs: [${sizes}]) { url width height } } } } }`,
  );
  const thumbnails = results.flatMap(({ media }) => media.flatMap((one) => one.thumbnails));
  // Makes sure that the loop below has something to check.
  assert.ok(thumbnails.length > 20);
  for (const { height, url, width } of thumbnails) {
    // The full size is read from the text of the picture itself. Without a match the defaults give
    // a ratio of 0, which fails the comparison.
    const [, fullWidth = 0, fullHeight = 1] =
      (await (await fetch(url)).text()).match(/width="(\d+)" height="(\d+)"/) ?? [];
    assert.ok(width <= 1280 && height <= 960);
    // Thumbnail sizes can be rounded, so the ratios may differ slightly. A picture of 1600 by 900,
    // for example, fits as 1280 by 720, and both ratios are about 1.78.
    assert.ok(Math.abs(width / height - Number(fullWidth) / Number(fullHeight)) < 0.01, url);
  }
});

test('blocked tags are found in any spelling', async () => {
  assert.equal(await read('{ result: isTagBlocked(name: "PumpAndDump") }'), true);
  assert.equal(await read('{ result: isTagBlocked(name: "dividends") }'), false);
  // The null in the list must be passed over without an error, and the blocked tag comes back in
  // the spelling in which it was sent.
  const tags = '["dividends", null, "GetRichQuick"]';
  assert.deepEqual(
    await read(`{ result: detectBlockedTags(tags: ${tags}) { results { name } } }`),
    { results: [{ name: 'GetRichQuick' }] },
  );
});
