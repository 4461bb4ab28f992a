import { test as base, expect, type Page, type Request } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';

type Answer = {
  operation: string;
  kind: 'network' | 'error' | 'delay' | 'silence';
  times: number;
  status?: number;
  body?: Record<string, unknown>;
  ms?: number;
  /** Carries out what was asked for all the same. */
  done?: boolean;
};

/** Each worker has a sandbox of its own, in memory; each test finds it as new. */
export const test = base.extend<
  {
    /** Fixes the sandbox's clock. */
    now: string | undefined;
    freshData: undefined;
    isFirstStart: boolean;
    nextAnswers: (answer: Answer) => Promise<void>;
  },
  { sandboxUrl: string }
>({
  sandboxUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads what is needed from the pattern
    async ({}, use) => {
      const sandbox = await startSandbox({ webFolder: process.env.SANDBOX_WEB });
      // By number: where `localhost` has no IPv6 entry, the runner asks a name server for one, and
      // waits five seconds for each lost answer.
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
  /** On most days, the slides of the first start are long behind, and the application is rated. */
  isFirstStart: [false, { option: true }],
  async page({ page, isFirstStart }, use) {
    if (!isFirstStart) await page.addInitScript(skipSlides);
    await use(page);
  },
  /** Decides how the next answers to an operation turn out. */
  nextAnswers: ({ request }, use) =>
    use(async (answer) => {
      const response = await request.post('/sandbox/answers', { data: answer });
      if (!response.ok()) throw new Error(await response.text());
    }),
});

/** Runs in the page, before the application. */
const skipSlides = () => {
  if (location.protocol === 'about:') return;
  localStorage['persist:root'] ??= JSON.stringify({
    tracking: JSON.stringify({ explanatoryCompleted: true, appReviewStatus: 'reviewed' }),
    _persist: JSON.stringify({ version: 12 }),
  });
};

/** Every account that the sandbox begins with has this password. */
export const PASSWORD = 'Invest2026!';

/** On this Wednesday afternoon the markets are open, and nothing moves by itself. */
export const TRADING_TIME = '2026-03-04T14:30:00Z';

/** From the welcome, or from the sign-in itself. */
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

/** Screens that are covered by others stay in the page. */
export const see = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true });

/** Lets questions with such a text in them wait until the returned function is called. */
export const holdBack = async (page: Page, text: string) => {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route('**/*', async (route, request) => {
    if (request.postData()?.includes(text)) await promise;
    await route.fallback();
  });
  return resolve;
};

/** What the page asks the API for; nothing if the request is for another service. */
export const readQuestion = (request: Request) =>
  new URL(request.url()).pathname === '/' ? (request.postDataJSON() ?? {}) : {};

/** The points of the next chart that the page is sent for a period. */
export const nextTimeseries = async <Point>(page: Page, operation: string, period: string) => {
  const answer = await page.waitForResponse((response) => {
    const { operationName, variables } = readQuestion(response.request());
    return operationName === operation && variables.period === period;
  });
  const { data } = await answer.json();
  return data.timeseries as Point[];
};

export { expect };
