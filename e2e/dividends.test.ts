/*
 * Checks that choosing a year in the chart moves the list of dividends to that year. Mouse and
 * keyboard pass through the same loop, which polls positions on the page until the header has
 * arrived.
 */
import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' }, now: TRADING_TIME });

test('pressing a bar of the chart scrolls to the dividends of that year, also with the keyboard', async ({
  page,
}) => {
  await page.clock.setFixedTime(TRADING_TIME);
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PORTFOLIO_TAB_BAR_Dividends').click();
  await see(page, 'DIVIDENDS_BUTTON').click();

  const chart = see(page, 'DIVIDENDS_BAR_CHART');
  const sections = page.getByTestId(/_TAB_SECTION_HEADER_/).filter({ visible: true });
  // Expected dividends come first.
  await expect(sections.first()).toContainText('2027');
  // With the heading at 100 and 30 high, a header at 145 leaves a gap of 15 and counts as on top.
  const isOnTop = async (year: string) => {
    const header = sections.filter({ hasText: year }).first();
    const heading = page.getByText('Amount', { exact: true }).filter({ visible: true });
    const [box, above] = [await header.boundingBox(), await heading.boundingBox()];
    return Boolean(box && above && box.y - above.y - above.height < 20);
  };
  // The order matters: the click leaves the focus on the bar of 2024, from where one Tab reaches
  // 2025.
  for (const [year, act] of [
    ['2024', () => chart.getByRole('button', { name: '2024' }).click()],
    ['2025', () => page.keyboard.press('Tab').then(() => page.keyboard.press('Enter'))],
  ] as const) {
    await act();
    await expect(chart.getByRole('button', { name: year })).toHaveAttribute('aria-pressed', 'true');
    await expect.poll(() => isOnTop(year)).toBe(true);
  }
});
