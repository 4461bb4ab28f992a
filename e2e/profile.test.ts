import { expect, see, signIn, test } from './sandbox.ts';

test('a member can change the user name, and finds the profile by the new one', async ({
  page,
}) => {
  await page.goto('/');
  // This account is in French.
  await signIn(page, 'friend@example.com');
  await see(page, 'PROFILE').click();
  await see(page, 'PROFILE_SCREEN_EDIT_PROFILE_BUTTON').click();
  const name = see(page, 'USERNAME_INPUT');
  await name.fill('clara.brandt');
  await expect(page.getByText("Ce nom d'utilisateur est déjà pris.")).toBeVisible();
  await name.fill('amelie');
  await see(page, 'USERNAME_INPUT_SAVE').click();
  await expect(see(page, 'USERNAME_INPUT_SAVE')).toHaveCount(0);
  await page.goBack();
  await expect(see(page, 'PROFILE_SCREEN_USER_NAME')).toHaveText('@amelie');

  // In another member's list of followers, the own name opens the tab with the own profile.
  await page.goto('/u/clara.brandt');
  await see(page, 'PROFILE_SCREEN_FOLLOWERS_BUTTON').click();
  await page.getByRole('textbox', { name: 'Recherche' }).fill('amelie');
  await page.getByText('@amelie', { exact: true }).click();
  await expect(see(page, 'PROFILE_SCREEN_EDIT_PROFILE_BUTTON')).toBeVisible();

  await page.goto('/u/amelie.roux');
  await expect(see(page, 'NOT_FOUND_SCREEN')).toContainText('amelie.roux');
});
