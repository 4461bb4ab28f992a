import { expect, see, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ hasTouch: true });

const FIELD = 'SEARCH_MAIN_INPUT';
const FOUND = 'SEARCH_SUGGESTED_INSTRUMENTS';

test('a guest searches for an instrument, opens it, and finds it in the last searches', async ({
  page,
}) => {
  await page.goto('/search/');
  const title = page.getByRole('heading', { name: 'Search', exact: true });
  await see(page, FIELD).click();
  await expect(title).toBeHidden();
  await see(page, FIELD).pressSequentially('apple');
  await expect(see(page, FOUND)).toHaveText([/Apple/]);

  // A long click doesn't move the result away from the mouse.
  await see(page, FOUND).hover();
  await page.mouse.down();
  await expect(see(page, FIELD)).toBeFocused();
  await page.mouse.up();
  await expect(see(page, 'SECURITY_TITLE')).toHaveText('Apple');

  await page.goto('/search/');
  await expect(page.getByText('Last searches')).toBeVisible();
  await expect(see(page, FOUND).first()).toHaveText(/Apple/);

  await see(page, FIELD).fill('apple');
  await see(page, FIELD).press('Enter');
  await expect(page.getByRole('heading', { name: 'Search: apple' })).toBeFocused();
});

test('scrolling with the wheel keeps the focus in the search field, scrolling by touch removes it', async ({
  page,
}) => {
  await page.goto('/search/');
  await see(page, FIELD).click();
  const top = page.getByText('Top movers');
  await see(page, FOUND).last().hover();
  await page.mouse.wheel(0, 200);
  await expect(top).not.toBeInViewport();
  await page.keyboard.type('a');
  await expect(see(page, FIELD)).toHaveValue('a');

  await page.keyboard.press('Backspace');
  const touch = await createTouch(page);
  await touch('touchStart', [180, 300]);
  for (let y = 300; y < 600; y += 50) await touch('touchMove', [180, y]);
  await expect(see(page, FIELD)).not.toBeFocused();
  await touch('touchEnd');
});
