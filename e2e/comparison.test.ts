import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' }, now: TRADING_TIME });

test('compares instruments, indices and portfolios up to the selected day', async ({
  page,
  nextAnswers,
}) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await page.getByRole('button', { name: /^Apple AAPL/ }).click();
  await see(page, 'BENCHMARKING_COMPARE_BUTTON').click();

  await see(page, 'BENCHMARKING_SEARCH_INPUT').fill('bitcoin');
  // The suggestions that the results replace contain Bitcoin, too.
  await expect(see(page, 'BENCHMARKING_TAB_INDICES')).toBeHidden();
  const found = page.getByRole('checkbox', { name: /^Bitcoin BTC/ });
  await found.click();
  await expect(found).toBeChecked();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await see(page, 'BENCHMARKING_TAB_INDICES').click();
  await page.getByRole('checkbox', { name: /^MSCI World/ }).click();
  await see(page, 'BENCHMARKING_TAB_PORTFOLIOS').click();
  await page.getByRole('checkbox', { name: 'Aggregated' }).click();
  await expect(page.getByText('Your selection 4/6')).toBeVisible();

  await nextAnswers({ operation: 'getBenchmark', kind: 'network', times: 1 });
  await page.getByRole('button', { name: 'Benchmark', exact: true }).last().click();
  await page.getByRole('button', { name: 'Try again' }).click();

  const chart = page.getByRole('slider').last();
  const lines = see(page, 'MULTILINE_PERFORMANCE_CHART').locator('path');
  const readColours = () =>
    lines.evaluateAll((all) => all.map((path) => path.getAttribute('stroke')));
  await expect(lines).toHaveCount(5);
  const colours = await readColours();

  const returns = page.getByRole('img', { name: /^[+−][\d.]+%$/ }).filter({ visible: true });
  await expect(returns).toHaveCount(4);
  const now = await returns.allInnerTexts();
  const period = page
    .getByText(/^\d\d\. \w{3} \d{4} – \d\d\. \w{3} \d{4}$/)
    .filter({ visible: true });
  const whole = await period.innerText();
  await chart.hover({ position: { x: 0, y: 100 } });
  await expect(returns).toHaveText(['0.00%', '0.00%', '0.00%', '0.00%']);
  const [first = ''] = whole.split(' – ');
  await expect(period).toHaveText(`${first} – ${first}`);
  await page.mouse.move(0, 0);
  await expect(returns).toHaveText(now);

  await see(page, 'REMOVE_ITEM_BUTTON_Bitcoin').click();
  await expect(lines).toHaveCount(4);
  expect(await readColours()).toEqual(colours.filter((_, place) => place !== 1));
});
