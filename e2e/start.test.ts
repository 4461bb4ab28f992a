import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';

const expectPortfolio = (page: Page, timeout?: number) =>
  expect(page.getByTestId('PORTFOLIO')).toHaveAttribute('aria-selected', 'true', { timeout });

test.describe('with the session of the last run', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await signIn(page, 'demo@example.com');
    await expectPortfolio(page);
  });

  for (const failure of [
    { name: 'out of reach', kind: 'network' },
    { name: 'out of order', kind: 'error', status: 503 },
  ] as const) {
    test(`a server that is ${failure.name} signs nobody out`, async ({ page, nextAnswers }) => {
      await nextAnswers({ operation: 'getUser', times: 1, ...failure });
      await page.reload();
      await expectPortfolio(page);
      await page.reload();
      await expectPortfolio(page);
    });
  }

  test('a refusal leads to the sign-in, for good', async ({ page, nextAnswers }) => {
    await nextAnswers({ operation: 'getUser', kind: 'error', status: 403, times: 1 });
    for (let start = 0; start < 2; start++) {
      await page.reload();
      await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
    }
  });

  test('a slow server is waited for, but not for long', async ({ page, nextAnswers }) => {
    await nextAnswers({ operation: 'getUser', kind: 'delay', ms: 7000, times: 1 });
    const answer = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes('query getUser(')),
    );
    await page.reload();
    const started = Date.now();
    await expectPortfolio(page, 6500);
    expect(Date.now() - started).toBeGreaterThan(4000);
    // What comes late changes nothing for somebody who has begun.
    await page.getByTestId('MARKETS').click();
    await answer;
    await expect(page.getByTestId('MARKETS')).toHaveAttribute('aria-selected', 'true');
  });
});

test('a link opens what it names, for those who may see it', async ({ page, context }) => {
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  const opened: string[] = [];
  context.on('page', (other) => opened.push(other.url()));

  await page.goto('/notifications');
  await expect(title('Notifications')).toBeVisible();
  await page.goto('/settings');
  await expect(title('Welcome to korvane')).toBeVisible();

  await signIn(page, 'demo@example.com');
  await expectPortfolio(page);
  await page.goto('/settings');
  await expect(title('Settings')).toBeVisible();
  await page.goto('/u/ada');
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expect(page.getByTestId('FEED')).toHaveAttribute('aria-selected', 'true');
  await expect(title('Profile')).toBeHidden();
  await page.goto('/search/');
  await expect(page.getByTestId('SEARCH')).toHaveAttribute('aria-selected', 'true');
  // No screen answers this one, and another window would ask the same again.
  await page.goto('/nowhere/at-all');
  await expectPortfolio(page);
  expect(opened).toEqual([]);
});
