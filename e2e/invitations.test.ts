/*
 * Both tests follow referral links from start to finish. The first shares a link as a member,
 * registers a friend with it in a second page, and then reads the member's counter again. The
 * second starts from an invalid referral link and checks that signing in through a popup still
 * ends in the application.
 */
import { expect, signIn, test } from './sandbox.ts';

test('a friend who registers through an invitation unlocks a level', async ({ page, browser }) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PROFILE').click();
  await page.getByTestId('PROFILE_SCREEN_REFERRAL_SCREEN').click();
  await expect(page.getByText('0/1', { exact: true }).first()).toBeInViewport();
  await page.getByTestId('REFERRAL_SCREEN_SHARE_CTA').click();
  const sheet = page.getByRole('dialog', { name: 'Share via' });
  const link = await sheet.getByText(/\/s\/\w+$/).textContent();

  const friend = await browser.newPage();
  await friend.addInitScript(() => {
    // Init scripts run on each navigation, so `??=` only fills in the state if nothing is stored
    // yet. `tracking` is itself a JSON string within the JSON.
    localStorage['persist:root'] ??= JSON.stringify({
      tracking: JSON.stringify({ explanatoryCompleted: true }),
    });
  });
  await friend.goto(link ?? '');
  await friend.getByRole('button', { name: 'Continue with email' }).click();
  await friend.getByTestId('COMMON_INPUTS_EMAIL').fill('mara@example.com');
  await friend.getByTestId('COMMON_INPUTS_PASSWORD').fill('Dividends4ever!');
  await friend.getByTestId('AUTHORIZATION_SCREEN_REGISTER_BUTTON').click();
  await expect(friend.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  await friend.close();

  await sheet.getByText('Close').click();
  // Leaving and reopening the screen shows the new count: one registration completes 0/1, and the
  // next level starts at 1/3.
  await page.goBack();
  await page.getByTestId('PROFILE_SCREEN_REFERRAL_SCREEN').click();
  await expect(page.getByText('1/3', { exact: true })).toBeInViewport();
});

test('a guest can sign in after opening an invalid invitation', async ({ page }) => {
  await page.goto('/registration?utm_medium=referral&utm_campaign=%E2%82%AC');
  // Not awaited until after the click, because a popup that opens before anyone listens would be
  // missed.
  const opening = page.waitForEvent('popup');
  await page.getByTestId('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE').click();
  await (await opening).getByRole('button', { name: 'social@example.com' }).click();
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
});
