/*
 * Checks the pictures in two ways. Some tests ask a running sandbox for them over HTTP and look at
 * the status, the type and the size of the answer. Others call the drawing functions directly with
 * the portfolio of a trade story and read the texts out of the shapes, which needs no server. The
 * sandbox is shared by the whole file and set to a fixed time before the tests, so the results
 * don't depend on the day they run.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { stories } from '../figures/testing/stories.ts';
import { nowOf, readStory, workOutStory } from '../figures/testing/story.ts';
import { startSandbox } from '../server.ts';
import { ask, control, signIn } from '../testing/ask.ts';
import type { Shape } from './canvas.ts';
import { type PictureSubject, readCurve, readReturn } from './holdings.ts';
import { writable } from './monogram.ts';
import { drawReceivedDividends } from './previews.ts';
import { drawDividends, drawPerformance } from './review-cards.ts';
import { createWriter } from './wording.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());
// Some pictures show the year 2025, so the portfolios need transactions in it.
before(() => control(sandbox.url, 'reset', { now: '2026-03-02T09:00:00Z' }));

/**
 * Path, kind, width and height in pixels. The fifth entry marks pictures that show amounts of
 * money and are therefore refused for covered shares. Cards are drawn at three pixels per point,
 * so 295 by 536 becomes 885 by 1608.
 */
const KINDS = [
  ['/og-dashboard', 'relative-chart', 1200, 627],
  ['/og-dashboard', 'relative-return', 1200, 627],
  ['/og-dashboard', 'received-dividends', 1200, 627, 'has amounts'],
  ['/og-dashboard', 'heatmap', 1200, 627],
  ['/sharable-cards-dashboard', 'dividends-chart', 885, 1608, 'has amounts'],
  ['/sharable-cards-dashboard', 'dividends-top-list', 885, 1608, 'has amounts'],
  ['/rewind-cards-dashboard', 'performance', 885, 1608],
  ['/rewind-cards-dashboard', 'dividends-chart', 885, 1608, 'has amounts'],
  ['/rewind-cards-dashboard', 'best-asset', 885, 1608],
  ['/rewind-cards-dashboard', 'community-comparison', 885, 1608],
] as const;

/**
 * Signs in, shares the dashboard of that account and returns the code, which `load` sends as
 * `uuid`.
 */
async function share(email: string, covered: boolean): Promise<string> {
  const payload = `{ covered: ${covered}, covered_author: false }`;
  const query = `mutation { shareAggregatedDashboard(payload: ${payload}) { code } }`;
  const { data } = await ask(sandbox.url, query, await signIn(sandbox.url, email));
  assert.ok(data);
  return (data.shareAggregatedDashboard as { code: string }).code;
}

/**
 * The given values come last and replace the usual ones, so a test names just what it changes.
 */
function load(path: string, query: Record<string, string>): Promise<Response> {
  const usual = { currency: 'EUR', endDate: '2025-12-31', lang: 'de', startDate: '2025-01-01' };
  return fetch(`${sandbox.url}${path}?${new URLSearchParams({ ...usual, ...query })}`);
}

test('every picture is drawn, and hidden amounts aren’t shown', async () => {
  const open = await share('demo@example.com', false);
  const covered = await share('demo@example.com', true);
  for (const [path, kind, width, height, amounts] of KINDS) {
    const answer = await load(path, { kind, uuid: open });
    assert.equal(answer.headers.get('content-type'), 'image/png', `${path} ${kind}`);
    const png = Buffer.from(await answer.arrayBuffer());
    // A PNG starts with a signature of 8 bytes, then the length and the name of the first chunk
    // with 4 bytes each. The width follows at byte 16 and the height at byte 20.
    assert.deepEqual([png.readUInt32BE(16), png.readUInt32BE(20)], [width, height]);
    const { status } = await load(path, { kind, uuid: covered });
    // Covered shares still get the pictures that show nothing but percentages.
    assert.equal(status, amounts ? 403 : 200, `${path} ${kind}`);
  }
});

test('without data there is no picture', async () => {
  const sample = await share('new@example.com', false);
  const poor = await share('friend@example.com', false);
  const uuid = await share('demo@example.com', false);
  // The kind exists for both paths used here, so the status depends on the other parameters.
  const statusOf = async (path: string, query: Record<string, string>) =>
    (await load(path, { kind: 'dividends-chart', ...query })).status;
  // A year without dividends in the demo portfolio.
  const year = { endDate: '2001-12-31', startDate: '2001-01-01' };
  assert.equal(await statusOf('/sharable-cards-dashboard', { uuid: sample }), 404);
  assert.equal(await statusOf('/sharable-cards-dashboard', { uuid: poor }), 404);
  assert.equal(await statusOf('/sharable-cards-dashboard', { uuid: 'ABCDEFGHIJK' }), 404);
  assert.equal(await statusOf('/rewind-cards-dashboard', { uuid, ...year }), 404);
  // Values that can't be read are answered with 400, unlike a valid request without data, which
  // gets 404.
  assert.equal(await statusOf('/rewind-cards-dashboard', { endDate: 'soon', uuid }), 400);
  assert.equal(await statusOf('/sharable-cards-dashboard', { currency: 'XYZ', uuid }), 400);
});

test('the figures are those of the portfolio, in the format of the language', () => {
  const year = { end: '2024-12-31', start: '2024-01-01' };
  const german = createWriter('de', 'EUR');
  const again = tell('sold out, bought again');
  // The two returns differ on purpose. `readReturn` relates the gain to the money paid in, while
  // `readCurve` compounds daily returns, which takes out the effect of deposits.
  assert.equal(readReturn(again)?.toFixed(9), '0.400000000');
  assert.equal(readCurve(again).at(-1)?.value.toFixed(9), '0.350000000');
  const performance = textsOf(drawPerformance(again, german, year));
  // The texts come in the order in which `card` places them: note, title, then the content. A
  // narrow no-break space stands before the percent sign.
  assert.deepEqual(performance.slice(0, 3), [
    'korvane rewind 2024',
    'Meine Rendite',
    '-10,00\u202f%',
  ]);
  const paid = tell('dividend');
  // After taxes. The shared page shows the amount before taxes.
  assert.ok(textsOf(drawDividends(paid, german, year)).includes('15,00\u202f€'));
  assert.ok(textsOf(drawReceivedDividends(paid, german)).includes('20,00\u202f€'));
});

test('characters that the font lacks are left out', () => {
  assert.equal(writable('Straße 🏠 12, 東京 Überseering'), 'Straße 12, Überseering');
});

/** The portfolio of a trade story. */
function tell(name: string): PictureSubject {
  const story = readStory(stories.find((row) => row[0] === name)?.[1] ?? '');
  // Only `book` and `now` are filled, and the cast hides that. Drawing functions that use
  // `services` or `view`, such as those with logos, would fail with this subject.
  return { book: workOutStory(story), now: nowOf(story) } as PictureSubject;
}

/**
 * Collects the texts depth first, which is their order in the picture. A missing picture gives an
 * empty list.
 */
function textsOf(shape: Shape | undefined): string[] {
  const children = (shape?.props.children ?? []) as (Shape | string)[];
  return children.flatMap((child) => (typeof child === 'string' ? child : textsOf(child)));
}
