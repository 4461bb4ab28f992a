import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask } from '../testing/ask.ts';

interface Source {
  name: string;
  slug: string;
  features: { type: string }[];
}

const sandbox = await startSandbox();
after(() => sandbox.close());

const list = async (question: string) => {
  const query = `{ options: getPortfolioImportOptions(${question}) { name slug features { type } } }`;
  const { data } = await ask(sandbox.url, query);
  return data?.options as Source[];
};
const slugsOf = (sources: Source[]) => sources.map(({ slug }) => slug);

test('the pages of a list contain each source once, those of the user’s country first', async () => {
  const pages = [];
  for (let page = 1; pages.at(-1)?.length !== 0; page += 1) {
    pages.push(await list(`category: BROKERS, location: "ES", limit: 10, page: ${page}`));
  }
  const brokers = slugsOf(pages.flat());
  assert.equal(brokers[0], 'bankinter');
  assert.equal(new Set(brokers).size, brokers.length);
  assert.deepEqual(brokers.toSorted(), slugsOf(await list('category: BROKERS')).toSorted());
});

test('popular sources depend on the country, and a manual portfolio is always offered', async () => {
  const [germans, americans] = [
    slugsOf(await list('category: POPULAR, location: "DE", limit: 6')),
    slugsOf(await list('category: POPULAR, location: "US", limit: 6')),
  ];
  assert.deepEqual([germans[0], germans.length, germans.at(-1)], ['trade-republic', 6, 'korvane']);
  assert.deepEqual([americans[1], americans.at(-1)], ['robinhood', 'korvane']);
});

test('a search finds names without accents and punctuation', async () => {
  const typed = { 'TRADE REP': 'trade-republic', isbank: 'is-bank', 'e trade': 'e-trade' };
  for (const [text, slug] of Object.entries(typed)) {
    assert.equal((await list(`search: "${text}"`))[0]?.slug, slug);
  }
  assert.deepEqual(await list('search: "my uncle"'), []);
});

test('for an existing portfolio, only connections are offered', async () => {
  const sources = await list('type: CONNECT, category: BROKERS');
  const ways = new Set(sources.flatMap(({ features }) => features.map(({ type }) => type)));
  assert.deepEqual([...ways].sort(), ['API', 'OPENBANKING']);
});

test('every source has a logo', async () => {
  for (const { slug } of await list('search: ""')) {
    const { status } = await fetch(`${sandbox.url}/portfolioImport/${slug}/largeLogo_dark.png`);
    assert.equal(status, 200, slug);
  }
});
