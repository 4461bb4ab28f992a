import { see, signIn, test, expect } from './sandbox.ts';

test('look', async ({ page, request }) => {
  test.setTimeout(200_000);
  const shoot = async (name: string) => {
    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({ colorScheme });
      await page.waitForTimeout(700);
      await page.screenshot({ path: `/tmp/st45-${colorScheme}-${name}.png` });
    }
  };
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
  await page.goto('/portfolio-import/bank');
  await see(page, 'PORTFOLIO_IMPORT_SEARCH_INPUT').first().fill('comdirect');
  await page.getByText('Comdirect', { exact: true }).filter({ visible: true }).last().click();
  await see(page, 'IMPORT_TYPE_OPENBANKING').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const bank = page.frameLocator('iframe');
  const press = (name: string) => bank.getByRole('button', { name, exact: true }).click();
  await bank.getByLabel('Name').fill('family');
  await bank.getByLabel('PIN').fill('1234');
  await press('Sign in');
  await press('Allow');
  await expect(page.getByText('Syncing your portfolio')).toBeVisible();
  await page.waitForTimeout(12000);
  await request.post('/sandbox/connections/outdate', { data: {} });
  await page.reload();
  await page.getByTestId('PORTFOLIO').click();
  await page.waitForTimeout(4000);
  await page.getByRole('tab', { name: 'Aggregated' }).click();
  await page.waitForTimeout(1500);
  await shoot('agg');
  await see(page, 'PORTFOLIO_SHARE_SETTINGS_BUTTON').click({ timeout: 10_000 });
  await see(page, 'DASHBOARD_SETTINGS_OPEN_PORTFOLIO_SETTINGS').first().click({ timeout: 10_000 });
  await page.waitForTimeout(2000);
  await shoot('set');
});
