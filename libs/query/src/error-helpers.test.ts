import {
  getErrorStatusCode,
  getErrorText,
  getGraphQLErrorField,
  isTemporaryFailure,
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
  ['an error without a status', true, [error()]],
  ['an overloaded API', true, [error({ status: 429 })]],
  ['a refusal', false, [error({ status: 404 })]],
])('%s counts as temporary: %s', (_, expected, errors) => {
  expect(isTemporaryFailure(new QueryError('failed', errors))).toBe(expected);
});

test.each([
  [
    'the first error that has the field',
    [
      error({ body: { code: 1 } }),
      error({ body: { email: 'taken' } }),
      error({ body: { email: 'odd' } }),
    ],
    'taken',
  ],
  [
    'the first error that has the field, even if it is null',
    [error({ body: { email: null } }), error({ body: { email: 'odd' } })],
    null,
  ],
  ['no error if none has the field', [error(), error({ body: 'email' })], ''],
  ['no error if there is none', undefined, ''],
])('reads the message of a field from %s', (_, errors, expected) => {
  expect(getGraphQLErrorField(errors, 'email')).toBe(expected);
});

test.each([
  [undefined, ''],
  [new Error('offline'), 'offline'],
  ['plain', 'plain'],
  [new QueryError('refused', [{ message: 'no' }]), expect.stringContaining('"message":"no"')],
  [new QueryError('odd', [], { size: 1n }), expect.stringContaining('BigInt')],
])('turns %p into a text for logs', (failure, text) => {
  expect(getErrorText(failure)).toEqual(text);
});

test('joins sets of cache rules member by member; the later one counts', () => {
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
