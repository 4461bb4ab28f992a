import { expect, see, test } from './sandbox.ts';

const FIELD = 'SEARCH_MAIN_INPUT';
const FOUND = 'SEARCH_SUGGESTED_INSTRUMENTS';

test('guests find an instrument, open it with the mouse, and find it again another day', async ({
  page,
}) => {
  await page.goto('/search/');
  const title = page.getByRole('heading', { name: 'Search', exact: true });
  await see(page, FIELD).click();
  await expect(title).toBeHidden();
  await see(page, FIELD).pressSequentially('apple');
  await expect(see(page, FOUND)).toHaveText([/Apple/]);

  // Whoever takes their time with the button sees nothing move from under it.
  await see(page, FOUND).hover();
  await page.mouse.down();
  await expect(see(page, FIELD)).toBeFocused();
  await page.mouse.up();
  await expect(see(page, 'SECURITY_TITLE')).toHaveText('Apple');

  await page.goto('/search/');
  await expect(page.getByText('Last searches')).toBeVisible();
  await expect(see(page, FOUND).first()).toHaveText(/Apple/);
});
