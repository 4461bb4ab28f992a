import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ hasTouch: true });

const findHandles = (page: Page) => see(page, 'DASHBOARD_SETTINGS_DRAG_PORTFOLIO');

const findHandle = async (page: Page, index: number) => {
  const handle = findHandles(page).nth(index);
  const { x = 0, y = 0, width = 0, height = 0 } = (await handle.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
};

const dragByMouse = async (page: Page) => {
  const [from, to] = [await findHandle(page, 0), await findHandle(page, 1)];
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 5 });
  await page.mouse.up();
};

const dragByFinger = async (page: Page) => {
  const touch = await createTouch(page);
  const [from, to] = [await findHandle(page, 0), await findHandle(page, 1)];
  await touch('touchStart', [from.x, from.y]);
  // After a long press, a copy of the row follows the finger. Moving earlier would scroll the list.
  await expect(findHandles(page)).toHaveCount(3);
  for (let y = from.y; y < to.y; y += 10) await touch('touchMove', [from.x, y]);
  await touch('touchEnd');
};

test('changes the order and names of portfolios', async ({ page }) => {
  const tabs = page.locator('[data-testid^=PORTFOLIO_TAB_BAR_]:not([data-testid$=ADD_NEW])');
  const names = see(page, 'DASHBOARD_SETTINGS_OPEN_PORTFOLIO_SETTINGS');
  const reorder = see(page, 'DASHBOARD_SETTINGS_EDIT_LIST');
  const goBack = () => see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();

  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(tabs).toHaveText(['Aggregated', 'Long-term', 'Dividends']);
  await see(page, 'PORTFOLIO_SHARE_SETTINGS_BUTTON').click();
  for (const [drag, order] of [
    [dragByMouse, ['Dividends', 'Long-term']],
    [dragByFinger, ['Long-term', 'Dividends']],
    [dragByMouse, ['Dividends', 'Long-term']],
  ] as const) {
    await reorder.click();
    await drag(page);
    await reorder.click();
    await expect(names).toHaveText(order);
  }

  await names.first().click();
  const name = see(page, 'DASHBOARD_SETTINGS_PORTFOLIO_NAME_EDITOR');
  await name.fill('');
  await name.pressSequentially('Income', { delay: 120 });
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await goBack();
  await goBack();
  await expect(tabs).toHaveText(['Aggregated', 'Income', 'Long-term']);

  await see(page, 'PORTFOLIO_SHARE_SETTINGS_BUTTON').click();
  await names.first().click();
  const long = 'Savings for my grandmother Wilhelmine and her three sisters';
  await name.fill(long);
  // A reload right after typing must not lose the name.
  await page.reload();
  await expect(tabs).toHaveText(['Aggregated', long, 'Long-term']);
  // The next tab stays in sight.
  expect((await tabs.nth(1).boundingBox())?.width).toBeLessThan(250);
});
