import { expect, expectTab, see, signIn, test } from './sandbox.ts';

/** A post with three pictures. */
const POST = '/activity/716711d294';

test('a moderator edits a post and removes a picture from it', async ({ page, nextAnswers }) => {
  await page.goto('/');
  await signIn(page, 'moderator@example.com');
  await expectTab(page, 'FEED');
  await page.goto(POST);
  const pictures = page.getByTestId('ACTIVITY_ATTACHMENT').filter({ visible: true });
  await expect(pictures).toHaveCount(3);
  await page.getByRole('button', { name: 'Options' }).filter({ visible: true }).first().click();
  await see(page, 'ACTIVITY_CONTROLS_EDIT').click();

  const text = page.frameLocator('iframe').getByRole('textbox');
  await text.press('ControlOrMeta+Home');
  await text.pressSequentially('Freundlich: ');
  await page.getByTestId('ACTIVITY_ATTACHMENT_CLOSE_CTA').first().click();
  await expect(pictures).toHaveCount(2);
  await nextAnswers({
    operation: 'updateActivityByModerator',
    kind: 'error',
    times: 1,
    status: 400,
  });
  const send = page.getByRole('button', { name: 'Edit post' });
  await send.click();
  // After a refusal, the changes can be sent again.
  await expect(send).toBeEnabled();
  await send.click();
  await expect(send).toHaveCount(0);

  await page.goto(POST);
  await expect(pictures).toHaveCount(2);
  await expect(page.getByText(/Freundlich: /).filter({ visible: true })).toBeVisible();
});

test('a moderator edits a comment, and its author receives a notification', async ({
  baseURL,
  browser,
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'moderator@example.com');
  await expectTab(page, 'FEED');
  await page.goto('/activity/7ad78a6097');
  await see(page, 'POST_COMMENT_THREEDOTS_BUTTON').first().click();
  await see(page, 'COMMENT_CONTROLS_EDIT').click();
  await page.getByRole('textbox').filter({ visible: true }).last().fill('Diversified.');
  await page.getByRole('button', { name: 'Edit comment' }).click();
  await expect(see(page, 'POST_DETAILS_SCREEN').getByText('Diversified.')).toBeVisible();

  const author = await browser.newPage({ baseURL });
  await author.goto('/login');
  await signIn(author, 'new@example.com');
  await expectTab(author, 'FEED');
  await author.goto('/notifications');
  await expect(author.getByText('sofia.marino has edited your comment')).toBeVisible();
  await author.close();
});
