/*
 * Writes one comment with two mentions, the member chosen by keyboard and the instrument by mouse,
 * and then follows the instrument's link in the published comment. The value of the field is
 * compared after each step, because choosing an option replaces the typed part and adds a space.
 * The post is created for this test through the API.
 */
import { expect, see, signIn, test } from './sandbox.ts';

const FIELD = 'POST_COMMENT_TEXT_INPUT';

test('mentions members and instruments with keyboard and mouse, and undoes a mention', async ({
  page,
  request,
}) => {
  const { post } = await (await request.post('/sandbox/thread', { data: { count: 1 } })).json();
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'FEED').first()).toBeVisible();
  await page.goto(`/activity/${post}`);

  const field = see(page, FIELD);
  const options = page.getByRole('option');
  await field.click();
  // Waits for the results of "@ma", because a slow machine also searches for "@m".
  const found = page.waitForResponse((answer) => /"ma"/.test(answer.request().postData() ?? ''));
  await field.pressSequentially('Ask @ma');
  await found;
  await expect(options.first()).toBeVisible();
  await field.press('ArrowDown');
  // The arrow key moves the selection from the first option to the second. Its name is read from
  // the list, so the test doesn't depend on who is found.
  const name = /@\S+/.exec((await options.nth(1).textContent()) ?? '')?.[0];
  await expect(options.nth(1)).toHaveAttribute('aria-selected', 'true');
  await field.press('Enter');
  await expect(field).toHaveValue(`Ask ${name} `);

  await field.pressSequentially('about $appl');
  await options.filter({ hasText: 'AAPL' }).click();
  await expect(field).toBeFocused();
  await expect(field).toHaveValue(`Ask ${name} about $AAPL `);
  // Undo takes back the whole mention and returns to the typed "$appl". Redo then restores
  // "$AAPL", which the published comment needs for its link.
  await field.press('ControlOrMeta+z');
  await expect(field).toHaveValue(`Ask ${name} about $appl`);
  await field.press('ControlOrMeta+Shift+z');

  await page.getByText('Post', { exact: true }).click();
  const written = see(page, 'POST_COMMENT_TEXT').filter({ hasText: `Ask ${name} about $AAPL` });
  await written.getByTestId('TEXT_SECURITY_BUTTON').click();
  await expect(see(page, 'SECURITY_TITLE')).toHaveText('Apple');
});
