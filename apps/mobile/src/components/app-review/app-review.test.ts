import { configureStore } from '@reduxjs/toolkit';
import tracking, { TRACKING_INITIAL_STATE } from '../../store/tracking-slice';
import { AppReview } from './app-review';

const FLAG = 'review_prompt_trigger_constants';

beforeEach(() => jest.useFakeTimers());

/** Starts a session and records which questions are asked, and after how many seconds. */
const start = (status: string | null, opens: number, isLoggedIn = true, constants?: string) => {
  const state = { ...TRACKING_INITIAL_STATE, appReviewStatus: status, opens } as never;
  const store = configureStore({ reducer: { tracking }, preloadedState: { tracking: state } });
  const payload = { type: 'json', value: constants };
  const getVariant = (name: string) => (name === FLAG && constants ? { payload } : {});
  const review = new AppReview();
  review.setup(store as never, { isLoggedIn: () => isLoggedIn }, { getVariant } as never);
  const begin = Date.now();
  const asked: string[] = [];
  review.events.on('open', ({ mode }) => asked.push(`${mode} ${(Date.now() - begin) / 1000}`));
  return { asked, review, store };
};

const QUESTION = 'with-negative-filter';

type Case = [
  status: string | null,
  opens: number,
  isLoggedIn: boolean,
  /** The questions that are asked, and after how many seconds. */
  atStart: string[],
  afterSomethingGood: string[],
  constants?: string,
];

test.each<Case>([
  [null, 1, true, [], []],
  [null, 2, true, [], [`${QUESTION} 0`]],
  [null, 4, true, ['rate-only 3'], [`${QUESTION} 0`]],
  [null, 4, false, ['rate-only 3'], []],
  [null, 5, true, [], [`${QUESTION} 0`]],
  ['pending-auth', 2, true, [`${QUESTION} 3`], []],
  ['pending-auth', 4, false, [], []],
  ['rejected', 3, true, [], []],
  ['rejected', 4, true, ['rate-only 3'], []],
  ['reviewed', 4, true, [], []],
  [null, 6, true, ['rate-only 3'], [], '{"triggerOn":6}'],
  [null, 4, true, ['rate-only 3'], [`${QUESTION} 0`], 'null'],
])('status %s, start %d, signed in: %s', (status, opens, isIn, opened, done, ...[constants]) => {
  const first = start(status, opens, isIn, constants);
  first.review.open();
  jest.runAllTimers();
  expect(first.asked).toEqual(opened);
  const second = start(status, opens, isIn, constants);
  second.review.openAfterAction();
  jest.runAllTimers();
  expect(second.asked).toEqual(done);
});

test('a guest is asked after signing in, and only once per session', () => {
  const guest = start(null, 2, false);
  guest.review.openAfterAction();
  expect(guest.store.getState().tracking.appReviewStatus).toBe('pending-auth');

  const { asked, review } = start('pending-auth', 2);
  review.open();
  review.open();
  jest.runAllTimers();
  review.open();
  jest.runAllTimers();
  expect(asked).toHaveLength(1);
});
