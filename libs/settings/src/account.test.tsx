/*
 * Tests the settings hooks against a fake API: feed languages, taxes, notifications, feedback and
 * deletion of the account. `setUpApi` makes an API from a function that answers requests, and its
 * result also serves as the options of `renderHook`. Where the order of requests matters,
 * `delayAnswers` holds them in `waiting` until the test answers, so the state shown in between can
 * be checked. `fillCache` stores settings beforehand, so those tests start without loading them.
 */
import { gql } from '@korvane/query';
import { type Answer, delayAnswers, type Request, refusal } from '@korvane/testing';
import { Analytics, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  NotificationSetting,
  toggleEnglish,
  useCreateFeedback,
  useDeleteUser,
  useFeedSettings,
  useGetNotificationSettings,
  userFeedLanguagesSelector,
  useTaxSettings,
  useUpdateNotificationSettings,
  useUserFeedLanguagesSelector,
} from '.';
import { setUpSettingsApi } from './testing/api';

const setUpApi = (answer: (request: Request) => Answer | Promise<Answer>, token?: string) => {
  const api = setUpSettingsApi(answer as never, token);
  return { ...api, requests: api.requests as unknown as Request[] };
};
type Api = ReturnType<typeof setUpApi>;

const CACHED = gql`
  query {
    me {
      id
      tax_rate
      taxes_enabled
    }
    getFeedSettings {
      languages
    }
  }
`;
const fillCache = ({ queryClient }: Api, languages: string[]) =>
  queryClient.getCache().writeQuery({
    query: CACHED,
    data: {
      me: { __typename: 'User', id: 7, tax_rate: 0.3, taxes_enabled: false },
      getFeedSettings: { __typename: 'FeedSettings', languages },
    },
  });

/**
 * These spies are shared by the whole file, so the exact call counts below hold only if the calls
 * are cleared between tests.
 */
const toasts = { success: jest.spyOn(Toast, 'success'), error: jest.spyOn(Toast, 'error') };
const log = jest.spyOn(Analytics, 'log');

// The columns are the stored codes, the selection read from them, the main language and the state
// of the English switch. Unsupported codes such as `xx` are dropped. If none is left, English is
// selected but doesn't count as included.
test.each([
  [['de', 'xx'], ['de'], 'de', { show: true, included: false }],
  [['de', 'en'], ['de', 'en'], 'de', { show: true, included: true }],
  [['en'], ['en'], 'en', { show: false, included: true }],
  [['no', 'nb'], ['en'], 'en', { show: false, included: false }],
])('reads stored feed languages %j as %j', (stored, selected, primary, english) => {
  const api = setUpApi(() => ({}));
  fillCache(api, stored);
  const { result } = renderHook(useFeedSettings, api);
  expect(result.current).toMatchObject({
    selectedFeedLanguages: selected,
    englishPostsSettings: english,
  });
  expect(result.current.getPrimaryFeedLanguage()).toBe(primary);
  expect(userFeedLanguagesSelector(api.queryClient)).toEqual(selected);
  const fallback = renderHook(() => useUserFeedLanguagesSelector(['fr', 'xx']), api);
  // The caller's fallback is used only when no stored code is usable, and it is filtered as well:
  // `xx` disappears from it.
  expect(fallback.result.current).toEqual(stored[0] === 'no' ? ['fr'] : selected);
});

test('a new main language keeps English, and the next change builds on it at once', async () => {
  const { answer, waiting } = delayAnswers();
  const api = setUpApi(answer);
  fillCache(api, ['de', 'en']);
  const { result } = renderHook(() => useFeedSettings({ notifications: true }), api);
  const selected = () => result.current.selectedFeedLanguages;

  // Leads to no request. It would otherwise hang here, as nothing has been answered yet.
  await act(async () => void (await result.current.updateFeedLanguages(['de', 'xx'])));
  expect(toasts.success).not.toHaveBeenCalled();

  // A single code replaces the main language, and English stays behind it. This shows before any
  // answer.
  act(() => void result.current.updateFeedLanguages('fr'));
  await waitFor(() => expect(selected()).toEqual(['fr', 'en']));
  act(() => void result.current.englishPostsSettings.toggle());
  await waitFor(() => expect(selected()).toEqual(['fr']));
  expect(toggleEnglish(selected())).toEqual(['fr', 'en']);

  // Both changes are visible, but the second request is held back until the first is answered.
  await waitFor(() => expect(waiting).toHaveLength(1));
  const feedSettings = { __typename: 'FeedSettings', languages: ['fr', 'en'] };
  await act(async () => waiting[0]?.answer({ data: { feedSettings } }));
  await waitFor(() => expect(waiting).toHaveLength(2));
  // The first answer still contains English. It must not cover the newer change, which is waiting
  // for its own answer.
  expect(selected()).toEqual(['fr']);
  await act(async () => waiting[1]?.answer(refusal({})));
  await waitFor(() => expect(selected()).toEqual(['fr', 'en']));
  expect([toasts.success, toasts.error].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);
});

test('the tax rate and its switch are sent separately, and a refused one is reverted alone', async () => {
  const { answer, waiting } = delayAnswers();
  const api = setUpApi(answer);
  fillCache(api, []);
  const { result } = renderHook(useTaxSettings, api);
  const outcome = { onSuccess: jest.fn(), onError: jest.fn() };
  const shown = () => [result.current.taxRate, result.current.taxesEnabled];

  act(() => {
    // None of these may cause a request or a callback: 0.3 and false are already stored, and the
    // other rates lie outside 0 to 1 or aren't numbers. The limit 1 itself is accepted further
    // down.
    for (const rate of [0.3, 1.5, -0.1, Number.NaN]) result.current.updateTaxRate(rate, outcome);
    result.current.updateTaxesEnabled(false, outcome);
    result.current.updateTaxesEnabled(true, outcome);
  });
  await waitFor(() => expect(shown()).toEqual([0.3, true]));
  act(() => result.current.updateTaxRate(1, outcome));
  await waitFor(() => expect(shown()).toEqual([1, true]));

  await waitFor(() => expect(waiting).toHaveLength(1));
  // Refuses the switch, which was sent first. The rate follows only after this answer.
  await act(async () => waiting[0]?.answer(refusal({})));
  await waitFor(() => expect(waiting).toHaveLength(2));
  expect(waiting.map(({ request }) => request.variables.payload)).toEqual([
    { taxes_enabled: true },
    { tax_rate: 1 },
  ]);
  const updateUser = { __typename: 'User', id: 7, tax_rate: 1, taxes_enabled: false };
  await act(async () => waiting[1]?.answer({ data: { updateUser } }));
  await waitFor(() => expect(shown()).toEqual([1, false]));
  expect([outcome.onSuccess, outcome.onError].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

/**
 * Joins reading and updating in one hook, so that a single result shows both.
 */
const useNotifications = (onError: () => void) => ({
  ...useGetNotificationSettings({ variables: { includePush: true } }),
  ...useUpdateNotificationSettings({ onError }),
});

test('a refused notification setting is reverted alone, and after a lost answer the settings are loaded again', async () => {
  // Plays the record on the server: accepted payloads are written into it, and the query returns
  // it.
  const settings: Record<string, unknown> = { __typename: 'NotificationSettings' };
  for (const name of Object.values(NotificationSetting)) settings[name] = false;
  const { wrapper } = setUpApi(({ variables: { payload } }) => {
    if (!payload) return { data: { settings } };
    if ('reactions' in Object(payload)) return refusal({});
    Object.assign(settings, payload);
    // The change is already stored when the answer gets lost, so only loading again can reveal
    // that `comments` is true.
    if ('comments' in Object(payload)) throw new Error('The line is cut');
    return { data: { updateNotificationSettings: settings } };
  });
  const onError = jest.fn();
  const { result } = renderHook(() => useNotifications(onError), { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  await act(async () => {
    const changes = ['mentions', 'reactions', 'comments'];
    await Promise.all(changes.map((name) => result.current.update({ [name]: true })));
  });
  const wanted = { mentions: true, reactions: false, comments: true, accepted_following: false };
  await waitFor(() => expect(result.current.settings).toMatchObject(wanted));
  // One call for the refusal and one for the lost answer, both without arguments.
  expect(onError.mock.calls).toEqual([[], []]);
});

test.each([
  ['feedback', () => useCreateFeedback({ notifications: true }).create, ['']],
  ['a request to delete the account', () => useDeleteUser({ notifications: true }).deleteUser, []],
])(
  '%s is sent once, only for signed-in users, and a toast shows the result',
  async (_, use, notSent) => {
    const send = async (api: Api, ...messages: string[]) => {
      const { result } = renderHook(use, api);
      await act(async () => void (await Promise.all(messages.map((text) => result.current(text)))));
    };
    // An empty token makes the user a guest.
    const guest = setUpApi(() => ({}), '');
    await send(guest, 'Hi');
    expect(guest.requests).toEqual([]);

    const api = setUpApi(() => ({ data: { createFeedback: true, deleteUser: true } }));
    // The two equal messages start together, and just one may be sent. For feedback an empty
    // message goes first, which isn't sent at all.
    await send(api, ...notSent, 'Hi', 'Hi');
    expect(api.requests).toHaveLength(1);
    expect(toasts.success).toHaveBeenCalledTimes(1);
    // Deleting the account is logged, feedback isn't; `notSent` is empty only for the deletion.
    expect(log.mock.calls.length).toBe(notSent.length ? 0 : 1);

    await send(
      setUpApi(() => refusal({})),
      'Hi',
    );
    // The counts include the calls above, so the refusal has added one error and no success.
    expect(toasts.error).toHaveBeenCalledTimes(1);
    expect(toasts.success).toHaveBeenCalledTimes(1);
  },
);

const LOST = new Error('lost');
const EXISTS = { data: { me: { __typename: 'User', id: 7, settings: {} } } };

// The answers are used up in order, by deletions and by lookups of the user. In the second row the
// deletion and the lookup are both lost; the next press looks again, gets a 401 and reports
// success without another deletion. In the last row the second press finds that the account still
// exists and sends a second deletion.
test.each<[reported: string, answers: object[], deletions: number, successes: number]>([
  ['deleted at once', [LOST, refusal({}, 401)], 1, 1],
  ['deleted at the next press', [LOST, LOST, refusal({}, 401)], 1, 1],
  ['not deleted while it exists', [LOST, EXISTS], 1, 0],
  ['not deleted while nobody knows', [LOST, refusal({}, 500)], 1, 0],
  ['deleted after a second request', [LOST, EXISTS, EXISTS, { data: { deleteUser: true } }], 2, 1],
])('after a lost answer, an account is reported as %s', async (...row) => {
  const [, answers, deletions, successes] = row;
  const onSuccess = jest.fn();
  const api = setUpApi(() => {
    const answer = answers.shift();
    if (!answer || answer instanceof Error) throw answer;
    return answer;
  });
  const { result } = renderHook(() => useDeleteUser({ notifications: true, onSuccess }), api);
  // Presses again until the answers run out; one press can take several.
  while (answers.length > 0) await act(() => result.current.deleteUser(''));
  expect(onSuccess).toHaveBeenCalledTimes(successes);
  expect(toasts.success).toHaveBeenCalledTimes(successes);
  // Only deletions carry a payload, which tells them from lookups.
  expect(api.requests.filter(({ variables }) => variables.payload)).toHaveLength(deletions);
});
