/*
 * Tests tabs below a header that scrolls away, using the mouse wheel, touch, the keyboard and
 * scripted clicks. `openTabs` brings the view to the top of the window and returns helpers that
 * share its measured position. The central value is the distance of the tab bar from the view's
 * top: 300 with the header in full view, 0 once it is gone. The last test uses a second view,
 * whose tabs are removed one by one.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ hasTouch: true, contextOptions: { reducedMotion: 'reduce' } });

const openTabs = async (page: Page) => {
  await page.goto('/gallery?section=tabs');
  const view = page.getByTestId('TABS');
  await view.evaluate((element) => element.scrollIntoView());
  // Measured once, after scrolling to the view. Later distances and touch points are relative to
  // this value, so the order matters.
  const { y = 0 } = (await view.boundingBox()) ?? {};
  const touch = await createTouch(page);
  return {
    row: (name: string) => view.getByText(name, { exact: true }),
    tab: (key: string) => view.getByTestId(`TAB_${key}`),
    /** The distance between the tab bar and the top of the view. */
    getBarTop: async () => ((await view.getByRole('tablist').boundingBox())?.y ?? 0) - y,
    turnWheel: async (way: number) => {
      await page.mouse.move(180, y + 100);
      await page.mouse.wheel(0, way);
    },
    /** Moves a finger between two points of the view, and waits before lifting it. */
    drag: async ([fromX, fromY]: [number, number], [toX, toY]: [number, number]) => {
      await touch('touchStart', [fromX, y + fromY]);
      // Ten small moves instead of one jump: from 150 to 400, the finger passes 175, 200 and so
      // on, and the last step lands exactly on the end.
      for (let step = 1; step <= 10; step += 1) {
        const x = fromX + ((toX - fromX) * step) / 10;
        await touch('touchMove', [x, y + fromY + ((toY - fromY) * step) / 10]);
      }
      // Without a pause, the page would go on scrolling, and stop at an unpredictable position.
      await page.waitForTimeout(100);
      await touch('touchEnd');
    },
  };
};

test('the header scrolls out of view, and each tab keeps its scroll position', async ({ page }) => {
  const { getBarTop, row, tab, turnWheel } = await openTabs(page);
  expect(await getBarTop()).toBe(300);
  // The bar moves up with the content, from 300 to 100. The next 1500 pixels take it to 0, where
  // it stays while the rows scroll on.
  await turnWheel(200);
  await expect.poll(getBarTop).toBe(100);
  await turnWheel(1500);
  await expect(row('Posts 25')).toBeInViewport();
  expect(await getBarTop()).toBe(0);

  await tab('watchlist').click();
  await expect(row('Watchlist 1')).toBeInViewport();
  expect(await getBarTop()).toBe(0);
  // Brings the header back on this tab, while the posts were left far down. Returning to them must
  // hide the header again, or row 25 and the bar couldn't both be in place.
  await turnWheel(-300);
  await expect.poll(getBarTop).toBe(300);

  await tab('posts').click();
  await expect(row('Posts 25')).toBeInViewport();
  expect(await getBarTop()).toBe(0);
});

test('swipes on the header scroll and refresh the page, and horizontal ones change the tab', async ({
  page,
}) => {
  const { drag, getBarTop, row, tab } = await openTabs(page);
  await drag([180, 150], [180, 400]);
  await expect(page.getByRole('progressbar')).toBeVisible();
  // An upward swipe of 150 pixels would bring the bar from 300 to about 150. The limit of 200
  // leaves room for the part of a swipe that passes before scrolling begins.
  await drag([180, 250], [180, 100]);
  await expect.poll(getBarTop).toBeLessThan(200);

  // Starts below the tab bar's first position and moves 300 pixels to the left, which selects the
  // next tab.
  await drag([340, 400], [40, 400]);
  await expect(row('Positions of the portfolio 1')).toBeInViewport();
  await expect(tab('positions')).toHaveAttribute('aria-selected', 'true');
});

test('the keyboard selects tabs and scrolls the page, and hidden tabs aren’t visible', async ({
  page,
}) => {
  const { row, tab } = await openTabs(page);
  await tab('positions').click();
  // The arrow key moves just the focus, and Enter then selects the focused tab.
  await page.keyboard.press('ArrowLeft');
  await expect(tab('posts')).toBeFocused();
  await page.keyboard.press('Enter');
  await page.keyboard.press('PageDown');
  await expect(row('Posts 8')).toBeInViewport();
  await expect(row('Positions of the portfolio 1')).toBeHidden();
});

test('after quick presses on two tabs, the second one is selected, also on a busy page', async ({
  page,
}) => {
  const { row, tab } = await openTabs(page);
  // Fetched beforehand, so that both clicks happen within one script in the page, three frames
  // apart and without a delay by the test.
  const positions = await tab('positions').elementHandle();
  await tab('posts').evaluate(async (posts: HTMLElement, first) => {
    const frame = () => new Promise(requestAnimationFrame);
    (first as HTMLElement).click();
    for (let frames = 0; frames < 3; frames += 1) await frame();
    posts.click();
    const end = performance.now() + 150;
    // Blocks the page for 150 milliseconds right after the second click, so that scrolling and
    // events of the first change arrive late.
    while (performance.now() < end);
  }, positions);
  // A late event could still select the wrong tab. Checking at once might pass before that
  // happens.
  await page.waitForTimeout(300);
  await expect(tab('posts')).toHaveAttribute('aria-selected', 'true');
  await expect(row('Posts 1')).toBeInViewport();
});

test('the selected tab stays visible and underlined when another one is removed', async ({
  page,
}) => {
  await page.goto('/gallery?section=tabs');
  const view = page.getByTestId('PASSING_TABS');
  await view.evaluate((element) => element.scrollIntoView());
  const selected = view.getByRole('tab', { selected: true });
  // Adds the differences in position and width between the underline and the selected tab. A line
  // at 100, 80 wide, and a tab at 100.4, 79.8 wide, give 0.6, which is below the limit of 1.
  const getGap = async () => {
    const line = await view.getByRole('tablist').locator('> :last-child > *').boundingBox();
    const tab = await selected.boundingBox();
    return (
      Math.abs((line?.x ?? 0) - (tab?.x ?? 0)) + Math.abs((line?.width ?? 0) - (tab?.width ?? 0))
    );
  };
  for (const count of [4, 3, 2, 1]) {
    await expect(view.getByRole('tab')).toHaveCount(count);
    await expect(selected).toBeInViewport({ ratio: 1 });
    await expect.poll(getGap).toBeLessThan(1);
    // Leaves the last tab alone: with a count of 1, the checks are done and the loop ends.
    if (count > 1) await view.getByRole('button', { name: 'Remove' }).click();
  }
});
