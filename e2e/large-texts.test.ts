/*
 * Doubles the text size with a style tag and measures whether texts of neighbouring elements run
 * into each other. The first test walks through several lists in one session, and the second looks
 * at an instrument's header and the date picker. Both hand their elements to `findOverlaps`, which
 * runs in the browser and returns the offending texts, so an empty array means success.
 */
import type { Page } from '@playwright/test';
import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

// `text-size-adjust` only works in browsers on phones.
test.use({ now: TRADING_TIME, isMobile: true, hasTouch: true });

const POSITION = 'PORTFOLIO_SCREEN_POSITION';

/**
 * The order matters, because each function starts on the screen where the previous one ended. The
 * dividends entry, for example, first goes back from the analytics that the entry before it has
 * opened.
 */
const LISTS: [row: string, open: (page: Page) => Promise<void>][] = [
  [POSITION, async () => {}],
  [
    'PORTFOLIO_SCREEN_ANALYTICS_ITEM',
    (page) => see(page, 'PORTFOLIO_SCREEN_ANALYTICS_BUTTON').click(),
  ],
  [
    'PORTFOLIO_DIVIDENDS_SCREEN_TAB_SECTION_ITEM',
    async (page) => {
      await page.goBack();
      await see(page, 'DIVIDENDS_BUTTON').click();
      await page.getByRole('tab', { name: '2026' }).click();
    },
  ],
  ['WATCHLIST_SCREEN_POSITION', (page) => page.getByTestId('MARKETS').click()],
];

test('with texts of double size, the rows of lists are higher, and texts don’t overlap', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  const position = see(page, POSITION).first();
  // The normal height is checked first, so that the later change can only be due to the larger
  // text.
  await expect(position).toHaveCSS('height', '56px');
  await page.addStyleTag({ content: 'html { text-size-adjust: 200% !important }' });
  await expect(position).not.toHaveCSS('height', '56px');
  await expect(see(page, 'PORTFOLIO_SCREEN_NOTIFICATION_BUTTON')).toBeInViewport({ ratio: 1 });
  for (const [row, open] of LISTS) {
    await open(page);
    // An overlap needs two rows. With one row or none, `findOverlaps` returns an empty array and
    // the check would prove nothing.
    await expect(see(page, row).nth(1)).toBeVisible();
    await expect.poll(() => see(page, row).evaluateAll(findOverlaps), row).toEqual([]);
  }
});

test('texts of double size don’t overlap in the header of an instrument and in the calendar', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.addStyleTag({ content: 'html { text-size-adjust: 200% !important }' });
  await see(page, POSITION).first().getByTestId('SECURITY_CARD').click();
  const ticker = see(page, 'SECURITY_TICKER');
  await expect(ticker).toBeVisible();
  const price = see(page, 'SECURITY_PRICE');
  await expect.poll(() => ticker.or(price).evaluateAll(findOverlaps)).toEqual([]);
  await expect(price).toBeVisible();

  await page.goBack();
  await see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
  await see(page, 'DATE_PICKER_FIELD').click();
  const sheet = page.getByRole('dialog', { name: 'Select date' });
  const month = sheet.getByText(/^[A-Z][a-z]+ \d{4}$/);
  await expect(month).toBeVisible();
  const date = sheet.getByTestId('DATE_PICKER_FIELD');
  expect(await date.or(month).evaluateAll(findOverlaps)).toEqual([]);
});

/** Runs in the page. Returns the texts of rows that overlap with the next row. */
const findOverlaps = (rows: Element[]) => {
  // Playwright sends this function to the browser as source text, so it can't use imports or
  // constants of this module.
  const areas = rows.map((row) => {
    const texts = document.createTreeWalker(row, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const boxes: DOMRect[] = [];
    while (texts.nextNode()) {
      // The text itself is measured, because text can stick out of an element with a fixed height
      // without changing that element's box.
      range.selectNodeContents(texts.currentNode);
      boxes.push(range.getBoundingClientRect());
    }
    const [top, bottom] = [boxes.map((box) => box.top), boxes.map((box) => box.bottom)];
    // Without any text, `Math.min()` gives Infinity and `Math.max()` gives -Infinity, so such a
    // row never counts as overlapping.
    return { text: row.textContent, top: Math.min(...top), bottom: Math.max(...bottom) };
  });
  // A text that ends at 60 is reported if the next row's text starts at 56, but not if it starts
  // at 60. The last row is compared with infinity and is never reported.
  return areas
    .filter(({ bottom }, index) => bottom > (areas[index + 1]?.top ?? Number.POSITIVE_INFINITY))
    .map(({ text }) => text);
};
