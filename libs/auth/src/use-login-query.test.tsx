import { refusal } from '@korvane/testing';
import { Logger, Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { createApi } from './testing/api';
import { useLoginQuery } from './use-login-query';

const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);

test.each<[string, object[], string]>([
  ['a wrong password', [refusal({})], 'validations:invalid_login'],
  ['an unconfirmed address', [refusal({ email: ['not_confirmed'] })], 'shared:not_confirmed'],
  ['a suspended member', [refusal({}, 403)], 'refused'],
  [
    'a refusal without a reason',
    [{ errors: [{ message: '', extensions: { response: { status: 403, message: '' } } }] }],
    'validations:standard_error',
  ],
  ['a server error', [refusal({}, 500)], 'validations:standard_error'],
  ['no answer', [], 'validations:standard_error'],
  [
    'a token without a user',
    [{ data: { getToken: { token: 't' } } }],
    'validations:standard_error',
  ],
])('shows the right message for %s and allows another try', async (_, answers, text) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const { wrapper } = createApi(...answers);
  const onLogin = () => Promise.reject(new Error('no user'));
  const { result } = renderHook(() => useLoginQuery({ onLogin }), { wrapper });
  await act(() => result.current[0]({ payload: { email: 'a@example.com', password: 'secret' } }));
  expect(toast.error).toHaveBeenLastCalledWith({ text });
  expect(result.current[1].loading).toBe(false);
});
