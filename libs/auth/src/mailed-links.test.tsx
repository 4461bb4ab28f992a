import { refusal } from '@korvane/testing';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { setMeActionCreator } from './auth-slice';
import { useUserEmailSelector } from './cached-user';
import { GET_USER_EMAIL } from './documents/account';
import { createApi } from './testing/api';
import { useResendEmail } from './use-resend-email';
import { useVerifyEmailChange } from './use-verify-email-change';
import { useVerifyUser } from './use-verify-user';

const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);
afterEach(() => jest.restoreAllMocks());

const link = { timestamp: 5, signature: 'secret' };

test.each([
  ['of this account', 1, 'new@example.com'],
  ['of another account', 2, 'old@example.com'],
])('confirms a new address %s', async (_, id, email) => {
  const me = { __typename: 'User', id, email: 'old@example.com' };
  const { queryClient, store, wrapper } = createApi({ data: { verifyChangedEmail: null } });
  store.dispatch(setMeActionCreator({ ...me, name: 'Clara' } as never));
  queryClient.getCache().writeQuery({ query: GET_USER_EMAIL, data: { me } });

  const { result } = renderHook(
    () => ({ ...useVerifyEmailChange({}), cached: useUserEmailSelector() }),
    { wrapper },
  );
  await act(() =>
    result.current.verifyEmailChange({ ...link, user_id: 1, email: 'new@example.com' }),
  );
  expect(toast.success).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.user).toMatchObject({ email, name: 'Clara' });
  expect(result.current.cached).toBe(email);
});

test.each([
  ['saved', 'new@example.com', 'success'],
  ['not saved', 'old@example.com', 'error'],
] as const)(
  'after a lost confirmation, shows whether the new address was saved: %s',
  async (_, email, told) => {
    const me = { __typename: 'User', id: 1, email };
    // The link works only once, so the second request is refused.
    for (const answer of [new Error('no network'), refusal({})]) {
      const { store, wrapper } = createApi(answer, { data: { me } });
      store.dispatch(setMeActionCreator({ ...me, email: 'old@example.com' } as never));
      const { result } = renderHook(() => useVerifyEmailChange({}), { wrapper });
      await act(() =>
        result.current.verifyEmailChange({ ...link, user_id: 1, email: 'new@example.com' }),
      );
      expect(store.getState().auth.user).toMatchObject({ email });
    }
    expect(toast[told]).toHaveBeenCalledTimes(2);
  },
);

describe('a registration', () => {
  const log = jest.fn();
  Analytics.use({ log } as never);

  const confirm = async (onBeforeCompleted: () => Promise<{ email: string }>, answer: object) => {
    const [onCompleted, onError] = [jest.fn(), jest.fn()];
    const options = { onBeforeCompleted, onCompleted, onError, getReferralCode: async () => '' };
    const { result } = renderHook(() => useVerifyUser(options), createApi(answer));
    await act(() => result.current({ payload: { ...link, user_id: '1' } }));
    return [onCompleted, onError].map(({ mock }) => mock.calls.length);
  };
  const accepted = { data: { verifyRegistration: { detail: '', token: 't' } } };

  test('is reported to analytics once the member is signed in', async () => {
    const signIn = jest.fn(async () => ({ email: 'a@example.com' }));
    expect(await confirm(signIn, accepted)).toEqual([1, 0]);
    expect(signIn).toHaveBeenCalledWith('t');
    const traits = { method: 'local', email: 'a@example.com', referral: '' };
    expect(log.mock.calls).toEqual([['sign_up', traits]]);
  });

  test.each([
    ['the link was used before', refusal({})],
    ['the user can’t be loaded', accepted],
  ])(
    'isn’t reported to analytics when %s, and the error report doesn’t contain the signature',
    async (_, answer) => {
      const report = jest.spyOn(Logger, 'error').mockImplementation();
      const fail = () => Promise.reject(new Error('no user'));
      expect(await confirm(fail, answer)).toEqual([0, 1]);
      expect(log).not.toHaveBeenCalled();
      expect(report.mock.calls).toEqual([[expect.any(Error), { user_id: '1', timestamp: 5 }]]);
    },
  );
});

test('a mail can be sent again after 30 seconds', async () => {
  jest.useFakeTimers();
  const { requests, wrapper } = createApi({ data: { resendEmail: null } });
  const { result, rerender } = renderHook(
    ({ email }) => useResendEmail({ email, emailType: 'VERIFICATION' }),
    { wrapper, initialProps: { email: '' } },
  );
  expect(result.current.isResendDisabled).toBe(true);
  rerender({ email: 'a@example.com' });
  expect(result.current.isResendDisabled).toBe(false);

  await act(async () => result.current.handleResendEmail());
  await act(() => jest.advanceTimersByTimeAsync(29_999));
  expect(requests).toHaveLength(1);
  expect(result.current.isResendDisabled).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current.isResendDisabled).toBe(false);
  jest.useRealTimers();
});
