import { TinyRoute } from './tiny-route';

const route = TinyRoute.withQuery({ parseNumbers: true }).forRoute('/bank/form');

test('reads the values of a query back from the address that it has built', () => {
  const query = { uuid: '007', step: 2, back: 'https://x.test/a?b=1&c=ü#d', long: '1'.repeat(30) };
  const address = route.buildFullRoute({ query: { ...query, none: null, absent: undefined } });

  expect(address).toMatch(/^\/bank\/form\?uuid=007&step=2&back=https%3A%2F%2F/);
  expect(route.parseFullRoute(address)).toEqual({ query, routeParams: {} });
  expect(route.buildFullRoute()).toBe('/bank/form');
});

test('builds and reads parameters in the path', () => {
  const { buildFullRoute, parseFullRoute } = TinyRoute.withQueryRouteParams().forRoute(
    '/cards/[uuid:string]/[kind:string]',
  );
  const values = { query: { lang: 'de' }, routeParams: { uuid: '007', kind: 'a/b' } };
  expect(buildFullRoute(values)).toBe('/cards/007/a%2Fb?lang=de');
  expect(parseFullRoute(buildFullRoute(values))).toEqual(values);
  expect(parseFullRoute('/cards/%E0/b')).toMatchObject({ routeParams: { uuid: '%E0' } });
  expect(['/cards/007', '/cards//b', '/cards/007/a/b'].map(parseFullRoute)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([
  ['/bank/form', true],
  ['/bank/form?code=1', true],
  ['/bank/form/w', false],
  ['/bank', false],
])('%s belongs to the page: %s', (address, isOwn) => {
  expect(route.matches(address)).toBe(isOwn);
  expect(Boolean(route.parseFullRoute(address))).toBe(isOwn);
});
