/*
 * Tests the links, the requests for short links and the share sheet together, with a fake API and
 * fake sheets in place of the real ones. The link tests compare whole URLs, and the hook tests
 * follow a link from the first render until its answer arrives. The sharing tests bind a sheet of
 * their own, call `share`, and then check what was opened, logged and reported. A bound sheet is
 * kept in a variable of the module, so each of these tests removes its sheet at the end.
 */
import { USER_DID_NOT_SHARE } from '@korvane/platform';
import { setUpApi } from '@korvane/testing/client';
import { Analytics, Logger } from '@korvane/utils';
import { renderHook, waitFor } from '@testing-library/react';
import { useReferralLink } from './referral/use-referral-link';
import { bindShareSheet, type ShareAnalytics, share } from './share';
import { buildEntityLink, type LinkQuery, ShareEntity } from './share-links';
import { buildShortLink } from './short-link';
import { useShareEntityLink } from './use-share-entity-link';

const webAppOrigin = 'https://app.example';

// The expected links have their parameters in the order of their keys, not in the order in which
// the code adds them. The code `a b/c` must be encoded in the path too: as `a%20b%2Fc` it stays
// one segment, while a plain slash would start another.
test.each<[ShareEntity, code: string, language: string, extraQuery: LinkQuery, link: string]>([
  [
    'profile',
    'jane',
    'en',
    {},
    '/u/jane?lang=en&utm_campaign=jane&utm_medium=profile&utm_source=sharing',
  ],
  [
    'security',
    'US0378331005',
    'de',
    { utm_source: 'page', kind: null },
    '/database/US0378331005?lang=de&utm_campaign=US0378331005&utm_medium=security&utm_source=page',
  ],
  [
    'dashboard',
    'a b/c',
    'fr',
    { kind: 'x&y' },
    '/dashboard/a%20b%2Fc?kind=x%26y&lang=fr&utm_campaign=a%20b%2Fc&utm_medium=dashboard&utm_source=sharing',
  ],
  [
    'watchlist',
    'w',
    'en',
    {},
    '/markets/w?lang=en&utm_campaign=w&utm_medium=watchlist&utm_source=sharing',
  ],
  [
    'activity',
    'p',
    'en',
    {},
    '/activity/p?lang=en&utm_campaign=p&utm_medium=activity&utm_source=sharing',
  ],
])('builds the link to a %s', (entity, code, language, extraQuery, link) => {
  expect(buildEntityLink({ webAppOrigin, entity, code, language, extraQuery })).toBe(
    webAppOrigin + link,
  );
});

test('uses the long link if there is no short one, and logs the failure', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  // The API function reads this variable at each request, so a new value below changes the next
  // answer.
  let link: object | null = null;
  const { queryClient } = setUpApi(() => ({ data: { data: link } }));
  expect(await buildShortLink('long', queryClient)).toBe('long');
  // An answer without a link doesn't throw in `buildShortLink`, but it has to be logged once all
  // the same.
  expect(report).toHaveBeenCalledTimes(1);

  link = { __typename: 'Link', url: 'short' };
  expect(await buildShortLink('long', queryClient)).toBe('short');
});

test('an invitation uses the server’s link, and requests it again after a failure', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  // Two answers are enough for four calls. The hook's own call on mount and the first call below
  // share one request, which gets null. The second call sends a new one, and the third reuses its
  // result.
  const answers = [null, { __typename: 'Link', url: 'short' }];
  const { wrapper } = setUpApi(() => ({ data: { data: answers.shift() } }));
  const { result } = renderHook(() => useReferralLink({ webAppOrigin }), { wrapper });
  // The calls must run one after the other, because a failed request is forgotten only once it has
  // settled.
  const links = [await result.current(), await result.current(), await result.current()];
  expect(links).toEqual([
    { url: `${webAppOrigin}/registration?lang=en&utm_source=sharing`, isCounted: false },
    { url: 'short', isCounted: true },
    { url: 'short', isCounted: true },
  ]);
});

test('never shows a late short link for another profile', async () => {
  // The short link repeats the path of the requested URL, so the test can tell which profile it
  // was made for.
  const { wrapper } = setUpApi(({ variables }) => {
    const { url } = variables as { url: string };
    return { data: { data: { __typename: 'Link', url: `short ${new URL(url).pathname}` } } };
  });
  const { result, rerender } = renderHook(
    (code: string) => useShareEntityLink({ webAppOrigin, entity: ShareEntity.PROFILE, code }),
    { wrapper, initialProps: 'one' },
  );
  await waitFor(() => expect(result.current.shortLink).toBe('short /u/one'));
  rerender('other');
  // Checked without waiting: the state still holds the link of `one` here, and the hook has to
  // hide it in the very first render for `other`.
  expect(result.current.shortLink).toBe('');
  await waitFor(() => expect(result.current.shortLink).toBe('short /u/other'));
});

describe('sharing', () => {
  const analytics: ShareAnalytics = { event: 'shared', payload: { code: 'c' } };
  const data = { url: 'link', message: 'Look!', subject: 'Subject' };
  // The spies are shared by the group, but the tests expect exact numbers of calls, so they rely
  // on calls being cleared between tests.
  const log = jest.spyOn(Analytics, 'log');
  const report = jest.spyOn(Logger, 'error');
  const onError = jest.fn();

  beforeEach(() => {
    report.mockImplementation();
  });

  test('logs an event with the target', async () => {
    const open = jest.fn(async () => ({ success: true, message: 'com.whatsapp' }));
    const unbind = bindShareSheet(open);
    await share({ data, analytics });
    // The subject serves as the title because `data` has none. `share` also passes an undefined
    // `filename`, which this matcher ignores.
    expect(open).toHaveBeenCalledWith({ url: 'link', message: 'Look!', title: 'Subject' });
    expect(log.mock.calls).toEqual([['shared', { channel: 'whatsapp', code: 'c' }]]);
    unbind();
  });

  // The last column is the number of logged errors. `onError` is called in both cases, so the
  // caller also learns of a closed sheet.
  test.each([
    ['logs no error if the sheet is closed', USER_DID_NOT_SHARE, 0],
    ['logs an error if sharing fails', 'No room.', 1],
  ])('%s', async (_, message, reports) => {
    const unbind = bindShareSheet(() => Promise.reject(new Error(message)));
    await share({ data, analytics, onError });
    expect(onError).toHaveBeenCalledWith(message);
    expect(log).not.toHaveBeenCalled();
    expect(report).toHaveBeenCalledTimes(reports);
    unbind();
  });

  test('opens our own sheet if the browser refuses its own, but not if the user closed it', async () => {
    const open = jest.fn(async () => ({ success: true }));
    const unbind = bindShareSheet(open);
    // Stands in for the browser's `navigator.share`. Only the name of the exception differs
    // between the two cases.
    const refuse = (name: string) => async () => Promise.reject(new DOMException('', name));
    // The mock isn't cleared inside the loop, so the numbers are running totals: still 0 after
    // `AbortError`, then 1 after `NotAllowedError`.
    for (const [name, opened] of [
      ['AbortError', 0],
      ['NotAllowedError', 1],
    ] as const) {
      Object.assign(navigator, { share: refuse(name) });
      await share({ data });
      expect(open).toHaveBeenCalledTimes(opened);
    }
    // `navigator` outlives the test, so the fake must not stay on it.
    Object.assign(navigator, { share: undefined });
    unbind();
  });
});
