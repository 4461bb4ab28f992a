import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' }, now: TRADING_TIME });

test('the shares of every group add up to 100 %', async ({ page }) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PORTFOLIO_TAB_BAR_Long-term').click();

  const rows = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_ITEM');
  const readShares = async () => {
    const texts = await rows.allTextContents();
    return texts.map((text) => Number(/([\d.]+)%/.exec(text)?.[1]));
  };
  const expectWhole = () =>
    // A long list is rendered in several steps.
    expect(async () => {
      const shares = await readShares();
      expect(shares).toEqual(shares.toSorted((one, other) => other - one));
      // Each share is rounded, so the sum can differ a little.
      const rest = 100 - shares.reduce((sum, share) => sum + share, 0);
      expect(Math.abs(rest)).toBeLessThan(1);
    }).toPass({ timeout: 30_000 });
  await expectWhole();
  const [largest] = await readShares();

  await see(page, 'PORTFOLIO_SCREEN_ANALYTICS_BUTTON').click();
  await expect(see(page, 'PORTFOLIO_SCREEN_ANALYTICS_TAB_TYPES')).toHaveAttribute(
    'aria-selected',
    'true',
  );
  expect((await readShares())[0]).toBeCloseTo(largest ?? 0, 0);
  const chart = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_CHART');
  await expect(chart).toContainText('Portfolio Value');
  // Presses the first slice, at the left end of the half ring.
  const { height = 0 } = (await chart.boundingBox()) ?? {};
  await chart.click({ position: { x: 8, y: height - 4 } });
  await expect(chart).toContainText('of Portfolio Value');
  await expectWhole();
  await page.getByRole('tab', { name: 'Countries' }).click();
  await expectWhole();
});

test('the list scrolls to an opened group, and to the position of a pressed slice', async ({
  page,
}) => {
  // On a small phone, every list is long enough to scroll.
  await page.setViewportSize({ width: 375, height: 667 });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PORTFOLIO_TAB_BAR_Long-term').click();
  await see(page, 'PORTFOLIO_SCREEN_ANALYTICS_BUTTON').click();

  const rows = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_ITEM');
  const { y: top = 0 } = (await rows.first().boundingBox()) ?? {};
  const expectAt = (name: string, y: number) =>
    expect
      .poll(async () => {
        const box = await rows.filter({ hasText: name }).boundingBox();
        return box && box.y - top;
      })
      .toBeCloseTo(y, -1);
  const [line, row] = [48, 74];
  await rows.filter({ hasText: 'Stocks' }).click();
  await expectAt('Apple', line);

  const chart = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_CHART');
  const { height = 0, width = 0 } = (await chart.boundingBox()) ?? {};
  // Far from the edges of Microsoft’s slice.
  await chart.click({ position: { x: width * 0.5, y: height * 0.1 } });
  await expect(chart).toContainText('of Stocks Value');
  // Below the line of the group and the previous position.
  await expectAt('Microsoft', line + row);

  await page.getByRole('button', { name: 'Stocks' }).click();
  await expectAt('Stocks', 0);
  await rows.filter({ hasText: 'ETFs' }).click();
  await expectAt('MSCI EM IMI', line + 42);
});
