import { Analytics } from '@korvane/utils';
import { onDeepLinkCatch } from './deep-links';

const mockOpen = jest.fn();
jest.mock('./open-link', () => ({
  tryToOpenWebAppUrlInsideTheApp: (url: string) => mockOpen(url),
}));

test.each([
  [
    'com.korvane.app://web-link/u/jane?x=1#top',
    'http://localhost/u/jane?x=1#top',
    undefined,
    'web-link/u',
  ],
  ['com.korvane.app://settings?link_id=7', undefined, '7', 'settings/'],
  [
    'https://elsewhere.example/a?link_id=42',
    'https://elsewhere.example/a?link_id=42',
    '42',
    'elsewhere.example/a',
  ],
  ['http://localhost/s/secret', 'http://localhost/s/secret', undefined, 'localhost/'],
  ['http://localhost/coinbase/callback/mobile?code=secret', undefined, undefined, undefined],
  ['http://localhost/callback/plaid?oauth_state_id=secret', undefined, undefined, undefined],
  ['http://localhost/?link_id=8', undefined, '8', undefined],
  ['no address', undefined, undefined, undefined],
])('%s', (url, opened, clicked, told) => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  const click = jest.spyOn(Analytics, 'trackClickedEmail');
  const log = jest.spyOn(Analytics, 'log');
  onDeepLinkCatch(url);
  expect([mockOpen.mock.calls[0]?.[0], click.mock.calls[0]?.[0]]).toEqual([opened, clicked]);
  expect(log.mock.calls[0]?.[1]?.url).toBe(told);
  expect(reported).toHaveBeenCalledTimes(url === 'no address' ? 1 : 0);
});
