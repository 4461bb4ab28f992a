import { expect, see, signIn, test } from './sandbox.ts';

const ADDRESS = '0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52';

test('imports a wallet, and updating it adds no transaction twice', async ({ page }) => {
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await page.getByTestId('PORTFOLIO').click();
  await page.getByText('Add Portfolio').filter({ visible: true }).first().click();
  await see(page, 'PORTFOLIO_IMPORT_SEARCH_INPUT').first().fill('metamask');
  await page.getByText('MetaMask', { exact: true }).filter({ visible: true }).last().click();
  await see(page, 'IMPORT_TYPE_WALLET').click();
  await page.getByRole('button', { name: 'Continue' }).click();

  const address = see(page, 'PORTFOLIO_IMPORT_WALLET_CONNECTION_ADDRESS');
  const connect = see(page, 'PORTFOLIO_IMPORT_WALLET_CONNECT_BUTTON');
  await address.fill(ADDRESS.slice(0, -1));
  await expect(page.getByText('verify the validity of this address')).toBeVisible();
  await expect(connect).toBeDisabled();
  await address.fill(ADDRESS);
  await expect(see(page, 'PORTFOLIO_IMPORT_WALLET_PREVIEW')).toContainText('Ethereum');
  await connect.click();

  const expectHoldings = async () => {
    await expect(page.getByText('Synchronization in progress')).toBeVisible();
    await expect(page.getByText('Synchronization in progress')).toBeHidden();
    for (const units of ['x3.25', 'x180', 'x2,500,000']) {
      await expect(page.getByText(units, { exact: true }).first()).toBeVisible();
    }
  };
  await expectHoldings();
  await see(page, 'PORTFOLIO_SHARE_SETTINGS_BUTTON').click();
  await see(page, 'DASHBOARD_SETTINGS_OPEN_PORTFOLIO_SETTINGS').click();
  await expect(page.getByText('Wallet ID: 0x5A9...6C52')).toBeVisible();
  await page.getByRole('button', { name: 'Update connection' }).click();
  await expectHoldings();
});
