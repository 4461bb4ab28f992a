import { expect, see, signIn, test } from './sandbox.ts';

test('a link shows strangers how a portfolio does, and not how large it is', async ({
  page,
  browser,
  baseURL,
  nextAnswers,
}) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  const [open, share] = ['PORTFOLIO_SHARE_BUTTON', 'DASHBOARD_SHARE_BUTTON'] as const;
  await page.getByTestId(open).click();
  await page.getByText('Share username').click();
  await nextAnswers({ operation: 'shareAggregatedDashboard', kind: 'network', times: 1 });
  await page.getByTestId(share).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByTestId(open).click();
  await expect(page.getByTestId('DASHBOARD_SHARE_USERNAME_CHECKBOX')).toBeChecked();
  await page.getByText('Share anonymously').click();
  // The second press is not for what lies behind the sheet.
  await page.getByTestId(share).dblclick();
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
  await expect(stranger.getByTestId('NOT_FOUND_SCREEN')).toBeVisible();
  await stranger.close();
});
