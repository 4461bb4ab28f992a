import type { Request } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  useTRFirstStepSkipLegacy,
  useTRPhonePinFormLegacy,
  useTRTanFormLegacy,
} from './trade-republic';

const CODE_SENT = { errorCode: 'NO_ERROR', countdownInSeconds: 30 };
const CONFIRMED = { errorCode: 'NO_ERROR', connection: null };

const ANSWERS: Record<string, object> = {
  loginTradeRepublic: { loginTradeRepublic: CODE_SENT },
  loginByConnectionTradeRepublic: { loginByConnectionTradeRepublic: CODE_SENT },
  resend2FATradeRepublic: { resend2FATradeRepublic: CODE_SENT },
  confirm2faTradeRepublic: { confirm2FATradeRepublic: CONFIRMED },
};

const open = <Result,>(useStep: () => Result) => {
  const { requests, wrapper } = setUpApi(({ operationName }: Request) => ({
    data: ANSWERS[operationName] ?? {},
  }));
  const { result } = renderHook(useStep, { wrapper });
  const getPayloads = () =>
    requests
      .filter(({ operationName }) => operationName in ANSWERS)
      .map(({ operationName, variables }) => [operationName, variables.payload]);
  return { getPayloads, result };
};

test('without a web form, signs in with stored credentials of the connection', async () => {
  const onSuccess = jest.fn();
  const { getPayloads, result } = open(() => useTRFirstStepSkipLegacy({ onSuccess }));
  await waitFor(() => expect(result.current).toBe('skip'));
  expect(onSuccess.mock.calls).toEqual([[{ timeout: 30 }]]);
  expect(getPayloads()).toEqual([['loginByConnectionTradeRepublic', { connection_id: -1 }]]);
});

test('without a web form, a login sends only the phone number and the PIN', async () => {
  const onSuccess = jest.fn();
  const { getPayloads, result } = open(() => useTRPhonePinFormLegacy({ onSuccess }));
  await act(async () => void result.current.setFieldValue('phone', '0171 1234567'));
  await act(async () => void result.current.setFieldValue('pin', '1234'));
  await act(() => result.current.submitForm());
  const credentials = { phone: '+491711234567', pin: '1234', save: false };
  expect(getPayloads()).toEqual([['loginTradeRepublic', credentials]]);
  expect(onSuccess.mock.calls).toEqual([[{ timeout: 30 }]]);
});

test('without a web form, a code is sent with the known portfolio and connection', async () => {
  const onSuccess = jest.fn();
  const { getPayloads, result } = open(() =>
    useTRTanFormLegacy({
      onSuccess,
      firstStepResult: { timeout: 5 },
      props: { dashboardUuid: 'p1' },
    }),
  );
  await act(() => result.current.requestTan());
  expect(result.current.timeout.count).toBe(30);
  act(() => {
    for (const [index, { onChange }] of result.current.fields.entries()) onChange(String(index));
  });
  await act(() => result.current.submit());
  expect(getPayloads()).toEqual([
    ['resend2FATradeRepublic', undefined],
    ['confirm2faTradeRepublic', { dashboard_uuid: 'p1', code: '0123' }],
  ]);
  expect(onSuccess.mock.calls).toEqual([[CONFIRMED]]);
});
