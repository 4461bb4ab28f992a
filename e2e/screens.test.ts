import { expect, see, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({
  hasTouch: true,
  launchOptions: {
    // A horizontal swipe goes back in the history, as on many devices.
    args: ['--overscroll-history-navigation=1'],
    executablePath: process.env.KORVANE_BROWSER || undefined,
  },
});

test('a new screen sets the title and focus, and the tab bar comes before the endless feed', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(page).toHaveTitle('Portfolio – Korvane');
  // From the first pressed key on, the application moves the focus.
  await page.keyboard.press('Tab');
  await see(page, 'DIVIDENDS_BUTTON').press('Enter');
  await expect(page).toHaveTitle('Dividends – Korvane');
  await expect(page.getByRole('heading', { name: 'Dividends' })).toBeFocused();
  await page.goBack();
  await expect(see(page, 'DIVIDENDS_BUTTON')).toBeFocused();

  await page.getByRole('navigation').getByRole('tab', { name: 'Home' }).press('Enter');
  await expect(page).toHaveTitle('Home – Korvane');
  await expect(page.getByRole('main').getByRole('article').first()).toBeVisible();
  const order = await page
    .locator('[data-testid=FEED], [data-testid=CREATE_NEW_POST], [role=article], article')
    .evaluateAll((elements) => elements.slice(0, 2).map((element) => element.dataset.testid));
  expect(order).toEqual(['FEED', 'CREATE_NEW_POST']);
});

test('the main screens show what is left of lists with null entries', async ({
  page,
  nextAnswers,
}) => {
  await nextAnswers({ operation: '*', kind: 'holes', times: 1000 });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'PORTFOLIO_SCREEN_POSITION').first()).toBeVisible();
  for (const [tab, content] of [
    // Which coins are searched most changes each day.
    ['SEARCH', page.getByRole('button', { name: /Crypto$/ })],
    ['MARKETS', page.getByText('Tesla')],
    ['PROFILE', page.getByText('@clara.brandt')],
    ['FEED', page.getByRole('article')],
  ] as const) {
    await page.getByTestId(tab).click();
    await expect(content.filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByText('Something went wrong').filter({ visible: true })).toHaveCount(0);
  }
});

test.describe('in a low window', () => {
  test.use({ viewport: { width: 375, height: 400 } });

  test('a list below a chart can be scrolled into view', async ({ page }) => {
    await page.goto('/login');
    await signIn(page, 'demo@example.com');
    await see(page, 'PORTFOLIO_SCREEN_REALIZED_RETURNS_BUTTON').click();
    const row = page.getByText('Price Gain', { exact: true });
    await expect(row).toBeAttached();
    await expect(row).not.toBeInViewport();
    await page.mouse.move(180, 250);
    await page.mouse.wheel(0, 150);
    await expect(row).toBeInViewport({ ratio: 1 });
  });
});

test('a swipe on the first portfolio doesn’t go back in the history', async ({ page }) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  await page.getByTestId('PORTFOLIO').click();
  const card = see(page, 'PORTFOLIO_SCREEN_POSITION').first();
  await card.scrollIntoViewIfNeeded();
  const { y = 0 } = (await card.boundingBox()) ?? {};
  const touch = await createTouch(page);
  await touch('touchStart', [40, y + 10]);
  for (let x = 50; x < 350; x += 20) {
    await touch('touchMove', [x, y + 10]);
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
  // Long enough for a step back.
  await page.waitForTimeout(1000);
  await expect(page.getByTestId('PORTFOLIO')).toHaveAttribute('aria-selected', 'true');
});
