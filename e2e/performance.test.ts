import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

const APPLE = 'US0378331005';

test.use({ contextOptions: { reducedMotion: 'reduce' }, now: TRADING_TIME });

test('a new price changes the gain and return of the year, its month and its quarter', async ({
  page,
  request,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PORTFOLIO_TAB_BAR_Long-term').click();
  const preview = see(page, 'PORTFOLIO_SCREEN_REALIZED_RETURNS_VALUE');
  await expect(preview).toContainText('€');
  const shown = await preview.textContent();
  await see(page, 'PORTFOLIO_SCREEN_REALIZED_RETURNS_BUTTON').click();
  const total = see(page, 'PORTFOLIO_PERFORMANCE_SCREEN_TOTAL_RETURN');
  await expect(total).toHaveText(shown ?? '');

  await page.getByRole('tab', { name: '2026' }).click();
  const month = page.getByRole('img', { name: /^Mar: / });
  const ttwror = see(page, 'PORTFOLIO_PERFORMANCE_SCREEN_TTWROR');
  await expect(total).not.toHaveText(shown ?? '');
  const readAll = async () => [
    await total.textContent(),
    await ttwror.textContent(),
    await month.getAttribute('aria-label'),
  ];
  const before = await readAll();
  await request.post('/sandbox/quotes', { data: { isin: APPLE, currency: 'EUR', value: 1000 } });
  await expect(total).not.toHaveText(before[0] ?? '');
  const after = await readAll();
  for (const [index, text] of after.entries()) expect(text).not.toBe(before[index]);

  await see(page, 'PERFORMANCE_PERFORMANCE_SCREEN_VIEW_SELECT').press('Enter');
  await page.getByRole('radio', { name: 'Heat Map' }).press('Enter');
  // The year has only one quarter so far, so both have the same return.
  const quarter = await page.getByRole('img', { name: /^Q1 2026: / }).getAttribute('aria-label');
  const percent = Number(quarter?.replace(/^.*: /, '').replace(' %', ''));
  expect((await ttwror.textContent())?.replaceAll(',', '')).toContain(percent.toFixed(2));
});
