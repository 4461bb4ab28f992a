import { createFlanksOAuthMessage, isFlanksOAuthMessage, tryParseFlanksQuery } from './callback';

const PATH = '/portfolio-import/connection/flanks';

const ends: [address: string, end: object | null][] = [
  [`https://anywhere.example${PATH}/w?code=a%2Bb`, { status: 'SUCCESS', code: 'a+b' }],
  [`com.korvane.app://web${PATH}?delayed=1`, { status: 'ERROR_DELAYED' }],
  [`https://x.example${PATH}?delayed=1&error=INTERNAL_ERROR`, { status: 'ERROR_FLANKS_INTERNAL' }],
  [`https://x.example${PATH}/other?code=1`, null],
  [`https://x.example/login?next=${PATH}?code=1`, null],
  ['about:blank', null],
];

test.each(ends)('reads the result from %s', (address, end) => {
  expect(tryParseFlanksQuery(address)).toEqual(end);
});

test('creates a message with the result and recognises it', () => {
  const message = createFlanksOAuthMessage({ status: 'SUCCESS', code: 'a' });
  expect(message).toEqual({ type: 'FLANKS', status: 'SUCCESS', code: 'a' });
  const others = [null, 'FLANKS', {}, { type: 'analytics' }];
  expect([message, ...others].map(isFlanksOAuthMessage)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});
