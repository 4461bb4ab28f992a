import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

const email = 'demo@example.com';

// Who has commented before, and so whether two stand in one notice, depends on the day.
test.use({ now: TRADING_TIME });

test('the bell tells of news until they are seen, and of who waits until they are answered', async ({
  page,
  request,
}) => {
  const happen = (deed: string, count = 1) =>
    request.post('/sandbox/community', { data: { count, deed, email } });
  await happen('Ask to follow me');
  await happen('Comment on my newest post');
  await page.goto('/login');
  await signIn(page, email);
  await page.getByTestId('FEED').click();
  const bell = page.getByTestId('HOME_SCREEN_NOTIFICATION_BUTTON');
  // What the dot says to those who don't see it.
  await expect(bell).toHaveAccessibleName('Notifications, New');

  await bell.click();
  const screen = see(page, 'NOTIFICATION_SCREEN');
  await expect(screen.getByText('wants to follow you')).toBeVisible();
  await page.goBack();
  await expect(bell).toHaveAccessibleName('Notifications, New');

  await bell.click();
  await screen.getByText('Accept', { exact: true }).click();
  await expect(screen.getByText('wants to follow you')).toBeHidden();
  await page.goBack();
  await expect(bell).toHaveAccessibleName('Notifications');

  await bell.click();
  await screen.getByText('has commented on your activity').first().click();
  await expect(page.getByRole('heading', { name: 'Answers' })).toBeVisible();
  await expect(page.getByText('Thanks for sharing, that helps.').first()).toBeVisible();
});
