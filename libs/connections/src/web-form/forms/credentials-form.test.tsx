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

test('validates a field after a pause, and a field with an error at every change', async () => {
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

test('keeps the broker’s error when the delayed validation comes after it', async () => {
  submit.mockResolvedValue('INVALID_EMAIL');
  const form = open();
  await form.type('password', 'secret');
  // Keyboards of phones add a blank after an address that they have completed.
  await form.type('email', 'nobody@example.com ');
  await pass(500);
  expect(await form.send()).toBe('INVALID_EMAIL');
  expect(submit.mock.calls).toMatchObject([[{ email: 'nobody@example.com' }]]);
  await pass(2000);
  expect(form.readErrors()).toEqual(['email']);
  expect(analytics.emailError).toHaveBeenCalledTimes(1);
  expect(toast.error).not.toHaveBeenCalled();
});

test('doesn’t submit a form with an error', async () => {
  const form = open();
  await form.type('email', 'nobody@example.com');
  await form.send();
  expect(form.readErrors()).toEqual(['password']);
  expect(submit).not.toHaveBeenCalled();
});
