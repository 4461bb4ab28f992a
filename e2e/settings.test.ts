import type { Page } from '@playwright/test';
import { expect, expectTab, see, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ hasTouch: true });

const EMAIL = 'demo@example.com';
const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

const press = (page: Page, testId: string) => see(page, testId).click();

const openSettings = async (page: Page) => {
  await press(page, 'PROFILE');
  await press(page, 'PROFILE_SCREEN_APP_SETTINGS_BUTTON');
};

test('settings stay after a reload, and deleting the account signs it out on all devices', async ({
  page,
  browser,
}) => {
  await page.goto('/');
  await signIn(page, EMAIL);
  await openSettings(page);
  await press(page, 'SETTINGS_SCREEN_APPEARANCE_BUTTON');
  await press(page, 'APPEARENCE_SCREEN_DARK_CHECKBOX');
  await press(page, BACK);
  await press(page, 'SETTINGS_SCREEN_INDIVIDUALIZE_HOME_BUTTON');
  const saved = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('updaterUser')),
  );
  await press(page, 'SUBSCRIPTION_WATCHLIST_OPTION');
  await saved;
  await page.goto('/');
  await expectTab(page, 'MARKETS');
  await expect(page.locator('#root')).toHaveCSS('background-color', 'rgb(0, 0, 0)');

  const elsewhere = await browser.newPage();
  await elsewhere.goto('/login');
  await signIn(elsewhere, EMAIL);
  await expectTab(elsewhere, 'MARKETS');

  await openSettings(page);
  await press(page, 'SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON');
  await press(page, 'PERSONAL_INFORMATION_SCREEN_DELETE_ACCOUNT_BUTTON');
  await expect(page.getByTestId('BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON')).toBeDisabled();
  await page.getByTestId('BOTTOM_SHEET_FEEDBACK_INPUT').fill('I have sold everything.');
  await page.getByTestId('BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON').click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByText(/Your account and all associated data/)).toBeInViewport();
  await expect(see(page, 'LOGIN_SCREEN_LOGIN_BUTTON')).toBeVisible();

  await press(elsewhere, 'PORTFOLIO');
  await expect(see(elsewhere, 'LOGIN_SCREEN_LOGIN_BUTTON')).toBeVisible();
  await elsewhere.close();
});

test('a quick second tap selects nothing on the screen that the first one has opened', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, EMAIL);
  await openSettings(page);
  const row = see(page, 'SETTINGS_SCREEN_INDIVIDUALIZE_HOME_BUTTON');
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  const touch = await createTouch(page);
  await touch('touchStart', [x + 100, y + 10]);
  await touch('touchEnd');
  await touch('touchStart', [x + 100, y + 10]);
  await expect(see(page, 'SUBSCRIPTION_WATCHLIST_OPTION')).toBeVisible();
  await touch('touchEnd');
  await expect(page.getByRole('radio', { name: 'Portfolio' })).toBeChecked();
  await press(page, BACK);
  await expect(row).toBeVisible();
});

test('the support chat speaks the member’s language, and shows the next member nothing of it', async ({
  page,
}) => {
  const chat = page.frameLocator('iframe[title=Messenger]');
  const openChat = async () => {
    await openSettings(page);
    expect(await page.evaluate(() => 'Intercom' in window)).toBe(false);
    await press(page, 'SETTINGS_SCREEN_HELP_CTA');
  };
  await page.goto('/');
  await signIn(page, EMAIL);
  await openChat();
  await chat.getByRole('textbox').fill('A private question');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('A private question')).toBeVisible();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);

  // After a reload, the messenger isn't loaded and can't end its session itself.
  await page.reload();
  await openSettings(page);
  await press(page, 'SETTINGS_SCREEN_LOGOUT_BUTTON');
  await signIn(page, 'new@example.com');
  await openSettings(page);
  await press(page, 'SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON');
  await press(page, 'PERSONAL_INFORMATION_SCREEN_LANGUAGE_FIELD');
  await page.getByRole('menuitem', { name: 'German' }).click();
  await press(page, BACK);
  await press(page, 'SETTINGS_SCREEN_HELP_CTA');
  await expect(chat.getByText('Wie können wir dir helfen?')).toBeVisible();
  await expect(chat.getByText('A private question')).toHaveCount(0);
});
