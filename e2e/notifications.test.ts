import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

const email = 'demo@example.com';

// The existing comments depend on the day, and with them the grouping of notifications.
test.use({ now: TRADING_TIME });

test('the bell shows a dot until notifications are viewed and follow requests are answered', async ({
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
  // The dot's text for screen readers.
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
