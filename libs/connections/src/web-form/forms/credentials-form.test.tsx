import { initI18n, resources } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { type SubmitEmailPassword, useEmailPasswordForm } from './use-email-password-form';

initI18n({ lng: 'en', resources });
const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);
const analytics = { brokerError: jest.fn(), emailError: jest.fn() };
const submit = jest.fn<ReturnType<SubmitEmailPassword>, Parameters<SubmitEmailPassword>>();
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = () => {
  const { result } = renderHook(() => useEmailPasswordForm(submit, analytics));
  return {
    readErrors: () => Object.keys(result.current.errors),
    type: (field: 'email' | 'password', text: string) =>
      act(async () => void result.current.setFieldValue(field, text)),
    send: () => act(() => result.current.submitForm()),
  };
};

test('what is typed is checked after a pause, and what was wrong at every change', async () => {
  const form = open();
  await form.type('email', 'nobody');
  await pass(900);
  expect(form.readErrors()).toEqual([]);
  await pass(200);
  expect(form.readErrors()).toEqual(['email']);
  await form.type('email', 'nobody@example.com');
  await pass(1);
  expect(form.readErrors()).toEqual([]);
});

test('what the broker says stays, although the pause ends after it', async () => {
  submit.mockResolvedValue('INVALID_EMAIL');
  const form = open();
  await form.type('password', 'secret');
  await form.type('email', 'nobody@example.com');
  await pass(500);
  expect(await form.send()).toBe('INVALID_EMAIL');
  await pass(2000);
  expect(form.readErrors()).toEqual(['email']);
  expect(analytics.emailError).toHaveBeenCalledTimes(1);
  expect(toast.error).not.toHaveBeenCalled();
});

test('a form with a fault isn’t sent', async () => {
  const form = open();
  await form.type('email', 'nobody@example.com');
  await form.send();
  expect(form.readErrors()).toEqual(['password']);
  expect(submit).not.toHaveBeenCalled();
});
