import { expect, see, signIn, test } from './sandbox.ts';

test('connects a portfolio on a bank’s own page, after cancelling and going back', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
  await page.goto('/portfolio-import/bank');
  await see(page, 'PORTFOLIO_IMPORT_SEARCH_INPUT').first().fill('comdirect');
  await page.getByText('Comdirect', { exact: true }).filter({ visible: true }).last().click();
  await see(page, 'IMPORT_TYPE_OPENBANKING').click();

  const goOn = page.getByRole('button', { name: 'Continue' });
  const bank = page.frameLocator('iframe');
  const press = (name: string) => bank.getByRole('button', { name, exact: true }).click();
  const enter = async (pin: string) => {
    await bank.getByLabel('Name').fill('investor');
    await bank.getByLabel('PIN').fill(pin);
    await press('Sign in');
  };

  await goOn.click();
  await enter('0000');
  await expect(bank.getByRole('alert')).toBeVisible();
  await press('Cancel');
  await expect(page.locator('iframe')).toHaveCount(0);

  // One step back closes the bank's page, although its frame has loaded several pages.
  await goOn.click();
  await enter('1234');
  await expect(bank.getByText('Microsoft')).toBeVisible();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);

  await goOn.click();
  await enter('1234');
  await press('Allow');
  await expect(page.getByText('Synchronization in progress')).toBeVisible();
  await expect(page.getByText('Microsoft').filter({ visible: true }).first()).toBeVisible();
});
