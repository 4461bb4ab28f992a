import { expect, see, signIn, test } from './sandbox.ts';

test('shares dividends as a picture, which the next signed-in member doesn’t see', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  const openPictures = async () => {
    await see(page, 'DIVIDENDS_BUTTON').click();
    await see(page, 'DASHBOARD_SHARE_DIVIDEND_BUTTON').click();
  };
  await openPictures();
  const share = see(page, 'DASHBOARD_SHARE_BUTTON');
  await expect(share).toBeEnabled();
  await share.click();
  const sheet = page.getByRole('dialog', { name: 'Share via' });
  const saving = page.waitForEvent('download');
  await sheet.getByText('Save image').click();
  expect((await saving).suggestedFilename()).toBe('korvane-dividends-chart.png');
  await expect(sheet).toBeHidden();

  await page.getByTestId('PROFILE').click();
  await page.getByTestId('PROFILE_SCREEN_APP_SETTINGS_BUTTON').click();
  await page.getByTestId('SETTINGS_SCREEN_LOGOUT_BUTTON').click();
  await page.route('**/sharable-cards-dashboard*', (route) => route.abort());
  await signIn(page, 'moderator@example.com');
  await page.getByTestId('PORTFOLIO').click();
  await openPictures();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(share).toBeDisabled();
  await page.unroute('**/sharable-cards-dashboard*');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(share).toBeEnabled();
});
