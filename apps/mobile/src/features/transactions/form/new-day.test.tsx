import { Logger } from '@korvane/utils';
import { act, waitFor } from '@testing-library/react';
import { connectSandbox, control } from '../../../testing/application';
import { APPLE, openForm, openPortfolios, readTransactions } from './model/testing';

connectSandbox();
beforeEach(() => void jest.spyOn(Logger, 'error').mockImplementation());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const WEDNESDAY = new Date(2026, 2, 4, 14);
const THURSDAY = new Date(2026, 2, 5, 9);
/** Only dates use the test's clock. */
const TIMERS = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'] as const),
  ...(['nextTick', 'queueMicrotask', 'performance'] as const),
];

type Form = ReturnType<typeof openForm>;

const openPriced = async (uuid: string, draft?: Parameters<typeof openForm>[1]) => {
  const form = openForm(uuid, { instrument: APPLE, ...draft });
  await waitFor(() => expect(form.getValues().price).not.toBe(''));
  return form;
};
const getDate = (time: number | string) => new Date(time).getDate();
const returnToForeground = async (form: Form) => {
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  return form;
};

test.each<
  [
    string,
    entered: object,
    wake: (form: Form, uuid: string) => Promise<Form>,
    shown: number,
    saved: number,
  ]
>([
  ['follows when the application returns to the foreground', {}, returnToForeground, 5, 5],
  ['follows when the form is saved before it has noticed', {}, async (form) => form, 4, 5],
  [
    'follows when the form is restored after a session has ended',
    {},
    async (form, uuid) => {
      const draft = form.getEntered();
      form.unmount();
      return openPriced(uuid, { draft });
    },
    5,
    5,
  ],
  ['stays if it was chosen', { timestamp: WEDNESDAY.valueOf() }, returnToForeground, 4, 4],
  [
    'can be chosen and saved before its price has arrived',
    { timestamp: WEDNESDAY.valueOf() },
    async (form) => {
      await control('answers', { operation: 'getPriceAt', kind: 'delay', ms: 200 });
      await form.enter({ timestamp: THURSDAY.valueOf() });
      return form;
    },
    5,
    5,
  ],
])('on a new day, the date of a transaction %s', async (_, entered, wake, shown, saved) => {
  await control('reset', { now: '2026-03-09T12:00:00Z' });
  const uuid = (await openPortfolios('private@example.com'))[0]?.uuid ?? '';
  jest.useFakeTimers({ now: WEDNESDAY, doNotFake: TIMERS });
  const opened = await openPriced(uuid);
  await opened.enter({ units: '1', ...entered });
  const former = opened.getValues().price;

  jest.setSystemTime(THURSDAY);
  const form = await wake(opened, uuid);
  expect(getDate(form.getValues().timestamp)).toBe(shown);
  await form.save();
  const [stored] = await readTransactions(uuid, APPLE.symbol);
  expect(getDate(stored?.timestamp ?? '')).toBe(saved);

  const { price } = (await openPriced(uuid)).getValues();
  expect(price).not.toBe(former);
  expect(stored?.price).toBe(Number(saved === 4 ? former : price));
});
