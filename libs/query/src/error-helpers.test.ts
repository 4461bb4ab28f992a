import {
  getErrorStatusCode,
  getErrorText,
  getGraphQLErrorField,
  mergeCacheResolvers,
  QueryError,
} from '.';

const error = (response?: object) => ({ message: 'refused', extensions: { response } });

test.each([
  [[error({ status: 404 }), error({ status: 400 })], 404],
  [[error(), error({ status: 400 })], -1],
  [[error({ status: 0 })], -1],
  [[null], -1],
  [[], -1],
  ['401', -1],
  [undefined, -1],
])('the status of %j is %d', (errors, status) => {
  expect(getErrorStatusCode(errors)).toBe(status);
});

test.each([
  [
    'the first error that knows the field',
    [
      error({ body: { code: 1 } }),
      error({ body: { email: 'taken' } }),
      error({ body: { email: 'odd' } }),
    ],
    'taken',
  ],
  [
    'also when it says null',
    [error({ body: { email: null } }), error({ body: { email: 'odd' } })],
    null,
  ],
  ['nothing, where no body has it', [error(), error({ body: 'email' })], ''],
  ['nothing, without errors', undefined, ''],
])('a field is read from %s', (_, errors, expected) => {
  expect(getGraphQLErrorField(errors, 'email')).toBe(expected);
});

test.each([
  [undefined, ''],
  [new Error('offline'), 'offline'],
  ['plain', 'plain'],
  [new QueryError('refused', [{ message: 'no' }]), expect.stringContaining('"message":"no"')],
  [new QueryError('odd', [], { size: 1n }), expect.stringContaining('BigInt')],
])('%p is written for logs', (failure, text) => {
  expect(getErrorText(failure)).toEqual(text);
});

test('sets of cache rules are joined member by member, and the later one counts', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const own = { queries: { getProfiles: { keyArgs: ['search'], merge: first } } };
  const joined = mergeCacheResolvers(own, {
    queries: { getProfiles: { merge: second }, getDashboards: { merge: false } },
  });
  expect(joined.queries).toEqual({
    getProfiles: { keyArgs: ['search'], merge: second },
    getDashboards: { merge: false },
  });
  expect(own.queries.getProfiles.merge).toBe(first);
});
