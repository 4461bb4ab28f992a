import { TinyRoute } from './tiny-route';

const route = TinyRoute.withQuery({ parseNumbers: true }).forRoute('/bank/form');

test('what is written into an address is read back from it', () => {
  const query = { uuid: '007', step: 2, back: 'https://x.test/a?b=1&c=ü#d', long: '1'.repeat(30) };
  const address = route.buildFullRoute({ query: { ...query, none: null, absent: undefined } });

  expect(address).toMatch(/^\/bank\/form\?uuid=007&step=2&back=https%3A%2F%2F/);
  expect(route.parseFullRoute(address)).toEqual({ query });
  expect(route.buildFullRoute()).toBe('/bank/form');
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
