import { expect, see, signIn, test } from './sandbox.ts';

test('a link shows strangers how a portfolio does, and not how large it is', async ({
  page,
  browser,
  baseURL,
}) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PORTFOLIO_SHARE_BUTTON').click();
  await page.getByText('Relative Values').click();
  await page.getByText('Share anonymously').click();
  await page.getByTestId('DASHBOARD_SHARE_BUTTON').click();
  const sheet = page.getByRole('dialog', { name: 'Share via' });
  const link = await sheet.getByText(/^http/).textContent();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  const stranger = await browser.newPage({ baseURL });
  await stranger.goto(link ?? '');
  await expect(stranger.getByText('Investing since')).toBeVisible();
  await expect(see(stranger, 'PORTFOLIO_SCREEN_POSITION').first()).toContainText('%');
  await expect(stranger.locator('body')).not.toContainText(/€|Clara/);
  await stranger.goBack();
  await expect(stranger.getByText('Add Portfolio')).toBeVisible();

  await stranger.goto('/dashboard/abcdefghij');
  await expect(stranger.getByRole('button', { name: 'Try again' })).toBeVisible();
  await stranger.close();
});
