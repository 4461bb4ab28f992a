/*
 * Takes a member's share link over into a guest's window, where percentages must be visible but no
 * euro sign or name. The member's page first meets a failing request, then tries again and yields
 * the link as text. The guest's half depends on that text, so the order of the two halves matters.
 */
import { expect, see, signIn, test } from './sandbox.ts';

test('a shared link shows guests the returns of a portfolio, but no amounts', async ({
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
  // The second click must not press a button behind the sheet.
  await page.getByTestId(share).dblclick();
  const sheet = page.getByRole('dialog', { name: 'Share via' });
  const link = await sheet.getByText(/^http/).textContent();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  // A page opened by the browser itself gets a context of its own, so it shares no storage or
  // cookies with the member's page, and really is a guest.
  const guest = await browser.newPage({ baseURL });
  await guest.goto(link ?? '');
  await expect(guest.getByText('Investing since')).toBeVisible();
  await expect(see(guest, 'PORTFOLIO_SCREEN_POSITION').first()).toContainText('%');
  await expect(guest.locator('body')).not.toContainText(/€|Clara/);
  await guest.goBack();
  await expect(guest.getByText('Add Portfolio')).toBeVisible();

  await guest.goto('/dashboard/abcdefghij');
  await expect(guest.getByTestId('NOT_FOUND_SCREEN')).toBeVisible();
  await guest.close();
});
