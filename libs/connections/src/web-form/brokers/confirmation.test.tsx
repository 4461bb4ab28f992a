import { type Request, refusal } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { sleep, Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { WebFormContextProvider } from '../web-form-context';
import { useScalable2FaConfirmation } from './use-scalable-2fa-confirmation';

const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const CONNECTION = {
  id: 7,
  dashboard_id: 8,
  is_synced: false,
  last_update: null,
  user_action_required: false,
};

const wait = (statuses: string[], answerTime = 0) => {
  const { wrapper: Api, requests } = setUpApi(async (_: Request) => {
    await sleep(answerTime);
    const status = statuses.length > 1 ? statuses.shift() : statuses[0];
    if (status === 'failure') return refusal({});
    return { data: { validate2FAScalable: { status, connection: CONNECTION } } };
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Api>
      <WebFormContextProvider uuid="form">{children}</WebFormContextProvider>
    </Api>
  );
  const step = {
    onSuccess: jest.fn(),
    onBackToFirstStep: jest.fn(),
    firstStepResult: { timeout: 60 },
  };
  const view = renderHook(() => useScalable2FaConfirmation(step), { wrapper });
  return { ...view, ...step, requests };
};
const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
};

test('a login succeeds as soon as it is confirmed in the broker’s application', async () => {
  const { onSuccess, onBackToFirstStep, requests } = wait(['PENDING', 'PENDING', 'SUCCESS']);
  await pass(4);
  expect(onSuccess).not.toHaveBeenCalled();
  await pass(10);
  expect(onSuccess.mock.calls).toEqual([[CONNECTION]]);
  expect(requests).toHaveLength(3);
  expect(onBackToFirstStep).not.toHaveBeenCalled();
});

test.each([
  ['DENY', 'The login attempt was not confirmed in time. Please try again.'],
  ['TIMEOUT', 'The login attempt was not confirmed in time. Please login again.'],
  ['failure', 'Something went wrong. Please try again!'],
])('%s leads back to the form and shows one message', async (status, text) => {
  const { onBackToFirstStep, requests } = wait(['PENDING', status]);
  await pass(120);
  expect(toast.error.mock.calls).toEqual([[{ text }]]);
  expect(onBackToFirstStep).toHaveBeenCalledTimes(1);
  expect(requests).toHaveLength(2);
});

test('polling ends after a minute, or when the user leaves', async () => {
  const patient = wait(['PENDING']);
  await pass(60);
  expect(patient.onBackToFirstStep).not.toHaveBeenCalled();
  await pass(60);
  expect(patient.onBackToFirstStep).toHaveBeenCalledTimes(1);
  expect(toast.error).toHaveBeenCalledTimes(1);
  const asked = patient.requests.length;
  expect(asked).toBeLessThan(23);

  const hasty = wait(['PENDING']);
  await pass(2);
  hasty.unmount();
  await pass(30);
  expect(hasty.requests).toHaveLength(1);
  expect(hasty.onBackToFirstStep).not.toHaveBeenCalled();
});

test.each([
  ['SUCCESS', 1],
  ['DENY', 0],
])('after the user has gone back, %s calls onSuccess %s times', async (status, times) => {
  const { unmount, onSuccess, onBackToFirstStep } = wait([status], 3000);
  await pass(1);
  unmount();
  await pass(5);
  expect(onSuccess).toHaveBeenCalledTimes(times);
  expect(onBackToFirstStep).not.toHaveBeenCalled();
  expect(toast.error).not.toHaveBeenCalled();
});
