import { test as base, expect, type Page, type Request } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';

type Answer = {
  operation: string;
  kind: 'network' | 'error' | 'delay' | 'silence' | 'holes';
  times: number;
  status?: number;
  body?: Record<string, unknown>;
  ms?: number;
  /** Carries out the request, although its answer fails. */
  done?: boolean;
};

/** Starts one sandbox in memory for each worker, and resets it before each test. */
export const test = base.extend<
  {
    /** The fixed time of the sandbox. By default, its clock runs. */
    now: string | undefined;
    freshData: undefined;
    isFirstStart: boolean;
    nextAnswers: (answer: Answer) => Promise<void>;
  },
  { sandboxUrl: string }
>({
  sandboxUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures from the pattern
    async ({}, use) => {
      const sandbox = await startSandbox({ webFolder: process.env.SANDBOX_WEB });
      // Not `localhost`: if that has no IPv6 address, Playwright asks a name server, which can take
      // five seconds for each request.
      await use(sandbox.url.replace('localhost', '127.0.0.1'));
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ sandboxUrl }, use) => use(sandboxUrl),
  now: [undefined, { option: true }],
  freshData: [
    async ({ request, now }, use) => {
      await request.post('/sandbox/reset', { data: { now } });
      await use(undefined);
    },
    { auto: true },
  ],
  /** If false, the slides of the first start and the request for a review are skipped. */
  isFirstStart: [false, { option: true }],
  async context({ context }, use) {
    await context.addInitScript(reactLikePeople);
    await use(context);
  },
  async page({ page, isFirstStart }, use) {
    if (!isFirstStart) await page.addInitScript(skipSlides);
    await use(page);
    // At the end of a test, requests that it answers itself may still be open.
    if (!page.isClosed()) await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  /** Makes the next answers to an operation fail or wait. */
  nextAnswers: ({ request }, use) =>
    use(async (answer) => {
      const response = await request.post('/sandbox/answers', { data: answer });
      if (!response.ok()) throw new Error(await response.text());
    }),
});

/**
 * The application ignores presses that follow a change sooner than people can react. Playwright is
 * that fast, so each click carries the time at which a person would have pressed. A double click
 * stays quick. Runs in the page, before the application.
 */
const reactLikePeople = () => {
  let lead = 0;
  const react = (event: MouseEvent) => {
    // Long, so that the pauses of a busy machine within a press don't matter.
    if (event.type === 'mousedown' && event.detail === 1) lead += 5000;
    Object.defineProperty(event, 'timeStamp', { value: event.timeStamp + lead });
  };
  const types = [
    'pointerdown',
    'mousedown',
    'pointermove',
    'pointerup',
    'mouseup',
    'click',
  ] as const;
  for (const type of types) addEventListener(type, react, true);
};

/** Runs in the page, before the application. */
const skipSlides = () => {
  if (location.protocol === 'about:') return;
  localStorage['persist:root'] ??= JSON.stringify({
    tracking: JSON.stringify({ explanatoryCompleted: true, appReviewStatus: 'reviewed' }),
    _persist: JSON.stringify({ version: 12 }),
  });
};

/** The password of all accounts that the sandbox creates. */
export const PASSWORD = 'Invest2026!';

/**
 * A Wednesday afternoon on which the markets are open. With a fixed time, prices don't change by
 * themselves.
 */
export const TRADING_TIME = '2026-03-04T14:30:00Z';

/** Signs a member in, from the welcome screen or the login screen. */
export const signIn = async (page: Page, email: string, password = PASSWORD) => {
  const welcome = page.getByTestId('AUTHORIZATION_SCREEN_LOGIN_LINK');
  const field = page.getByTestId('COMMON_INPUTS_EMAIL');
  await expect(welcome.or(field).filter({ visible: true })).toBeVisible();
  if (await welcome.isVisible()) await welcome.click();
  await field.fill(email);
  await page.getByTestId('COMMON_INPUTS_PASSWORD').fill(password);
  await page.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON').click();
};

export const expectTab = (page: Page, tab: string) =>
  expect(page.getByTestId(tab)).toHaveAttribute('aria-selected', 'true');

/** Finds visible elements only, because screens that are covered by others stay in the page. */
export const see = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true });

/** Holds back requests that contain this text, until the returned function is called. */
export const holdBack = async (page: Page, text: string) => {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route('**/*', async (route, request) => {
    if (request.postData()?.includes(text)) await promise;
    await route.fallback();
  });
  return resolve;
};

/** The operation and variables of a request to the API. Empty for a request to another service. */
export const readOperation = (request: Request) =>
  new URL(request.url()).pathname === '/' ? (request.postDataJSON() ?? {}) : {};

/** Waits for the next chart data of a period, and returns its points. */
export const nextTimeseries = async <Point>(page: Page, operation: string, period: string) => {
  const answer = await page.waitForResponse((response) => {
    const { operationName, variables } = readOperation(response.request());
    return operationName === operation && variables.period === period;
  });
  const { data } = await answer.json();
  return data.timeseries as Point[];
};

export { expect };
