import { test as base, expect, type Page } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';

type Answer = {
  operation: string;
  kind: 'network' | 'error' | 'delay';
  times: number;
  status?: number;
  body?: Record<string, unknown>;
  ms?: number;
};

/** Each worker has a sandbox of its own, in memory; each test finds it as new. */
export const test = base.extend<
  {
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
  freshData: [
    async ({ request }, use) => {
      await request.post('/sandbox/reset');
      await use(undefined);
    },
    { auto: true },
  ],
  /** On most days, the slides of the first start are long behind. */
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
  const tracking = JSON.stringify({ explanatoryCompleted: true });
  localStorage['persist:root'] ??= JSON.stringify({ tracking });
};

/** From the welcome, or from the sign-in itself. */
export const signIn = async (page: Page, email: string, password = 'Invest2026!') => {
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

export { expect };
