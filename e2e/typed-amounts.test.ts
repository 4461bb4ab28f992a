import { ask, signIn as signInToApi } from '../apps/sandbox/src/testing/ask.ts';
import { expect, see, signIn, test } from './sandbox.ts';

const UNITS = 'TRANSACTIONS_FORM_UNITS_FIELD';
const PRICE = 'TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD';

/** The typed units and price, the saved numbers, and the texts in the fields afterwards. */
const ENTRIES = [
  ['en', ['1,500', '1,234.56'], [1500, 1234.56], ['1500', '1234.56']],
  ['de', ['1.000', '12,5'], [1000, 12.5], ['1000', '12,5']],
  ['fr', ['1 500,25', '300.5'], [1500.25, 300.5], ['1500,25', '300,5']],
  ['it', ['300.000', "1'234.56"], [300_000, 1234.56], ['300000', '1234,56']],
] as const;

test('amounts are read as usual in the application’s language', async ({ page, sandboxUrl }) => {
  const email = 'private@example.com';
  const token = await signInToApi(sandboxUrl, email);
  await page.goto('/login');
  await signIn(page, email);
  await expect(page.getByTestId('PORTFOLIO')).toBeVisible();

  for (const [language, [units, price], saved, shown] of ENTRIES) {
    const change = `mutation { updateUser(payload: { language: "${language}" }) { language } }`;
    expect(await ask(sandboxUrl, change, token)).toMatchObject({ data: {} });
    await page.goto('/');
    await expect(page.locator('html')).toHaveAttribute('lang', language);
    await page.getByTestId('PORTFOLIO').click();
    await see(page, 'TRANSACTIONS_TRANSACTION').first().click();
    await see(page, UNITS).fill(units);
    await see(page, PRICE).fill(price);
    await expect(see(page, UNITS)).toHaveValue(shown[0]);
    await see(page, UNITS).focus();
    await expect(see(page, PRICE)).toHaveValue(shown[1]);

    const [request] = await Promise.all([
      page.waitForRequest((one) => one.postData()?.includes('"updateTransaction"') === true),
      see(page, 'TRANSACTIONS_FORM_SAVE').click(),
    ]);
    const { payload } = request.postDataJSON().variables;
    expect([payload.units, payload.price], language).toEqual(saved);
    await expect(see(page, UNITS)).toHaveCount(0);
  }
});
