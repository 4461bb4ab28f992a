import type { APIRequestContext, Page } from '@playwright/test';
import { test as base, expect, expectTab, holdBack, PASSWORD, signIn } from './sandbox.ts';

const EMAIL = 'mara@example.com';
const NEW_PASSWORD = 'Dividends4ever!';
const USED_UP = 'Unfortunately, this link is invalid or already used.';

type Mail = { to: string; link: string };

const test = base.extend<{ readMails: () => Promise<Mail[]> }>({
  /** Returns the sent emails, the newest first. */
  readMails: ({ request }, use) =>
    use(async () => (await request.get('/sandbox/outbox')).json() as Promise<Mail[]>),
});

/** A double click must send only one request. */
const pressTwice = (page: Page, testId: string) => page.getByTestId(testId).dblclick();

const register = async (page: Page, email: string, password: string) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Continue with email' }).click();
  await page.getByTestId('COMMON_INPUTS_EMAIL').fill(email);
  await page.getByTestId('COMMON_INPUTS_PASSWORD').fill(password);
};

const registerElsewhere = (request: APIRequestContext) => {
  const query = `mutation { registerUser(payload: { email: "${EMAIL}", password: "${NEW_PASSWORD}" }) { id } }`;
  return request.post('/', { data: { query } });
};

const ownerQuestion = (page: Page) => page.getByRole('dialog', { name: 'Is this your account?' });

const openAccountSettings = async (page: Page) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('PROFILE').click();
  await page.getByTestId('PROFILE_SCREEN_APP_SETTINGS_BUTTON').click();
  await page.getByTestId('SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON').click();
};

test('a new user registers and signs in with the link in the email, which works only once', async ({
  browser,
  page,
  readMails,
  nextAnswers,
}) => {
  await register(page, EMAIL, 'password');
  const button = 'AUTHORIZATION_SCREEN_REGISTER_BUTTON';
  await page.getByTestId(button).click();
  await expect(page.getByText('This password is not secure.')).toBeVisible();

  await page.getByTestId('COMMON_INPUTS_PASSWORD').fill(NEW_PASSWORD);
  await nextAnswers({ operation: 'registerUser', kind: 'network', times: 1 });
  await page.getByTestId(button).click();
  await expect(page.getByText('Something went wrong. Please try again!')).toBeInViewport();
  await pressTwice(page, button);
  await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Email' }).last()).toHaveValue(EMAIL);
  const mails = await readMails();
  expect(mails.map(({ to }) => to)).toEqual([EMAIL]);

  const [{ link }] = mails as [Mail];
  await page.goto(link);
  await expect(page.getByRole('heading', { name: 'Your interests' })).toBeVisible();
  await expect(page).toHaveURL('/');

  // Opened again in the same browser, the link continues the session. On another device, it is
  // refused.
  await page.goto(link);
  await expect(page.getByRole('heading', { name: 'Your interests' })).toBeVisible();
  await expect(page.getByText(USED_UP)).toHaveCount(0);
  const elsewhere = await browser.newPage();
  await elsewhere.goto(link);
  await expect(elsewhere.getByText(USED_UP)).toBeInViewport();
  await expect(elsewhere.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON')).toBeVisible();
  await elsewhere.close();
});

test('a link to another new account asks a signed-in member before signing them out', async ({
  page,
  request,
  readMails,
}) => {
  await registerElsewhere(request);
  const [{ link }] = (await readMails()) as [Mail];
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');

  const dialog = page.getByRole('dialog', { name: 'Log out' });
  await page.goto(link);
  await dialog.getByRole('button', { name: 'Back' }).click();
  await expectTab(page, 'PORTFOLIO');
  await page.goto(link);
  await dialog.getByRole('button', { name: 'Log out' }).click();
  await ownerQuestion(page).getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('heading', { name: 'Your interests' })).toBeVisible();
});

test('a guest sees whose account a link opens, and can leave it', async ({
  page,
  request,
  readMails,
}) => {
  await registerElsewhere(request);
  const [{ link }] = (await readMails()) as [Mail];
  await page.goto(link.replace(/email=[^&]*/, 'email=Your+account+is+blocked'));
  const question = ownerQuestion(page);
  await expect(question).toContainText(EMAIL);
  await expect(page.getByText('blocked')).toHaveCount(0);
  await question.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON')).toBeVisible();
  await page.goto('/');
  await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
});

test('a member who signs in before the address is confirmed can get another mail', async ({
  page,
  request,
  readMails,
}) => {
  await registerElsewhere(request);
  await page.goto('/');
  await signIn(page, EMAIL, NEW_PASSWORD);
  await page.getByRole('button', { name: 'Resend email' }).click();
  await expect.poll(async () => (await readMails()).length).toBe(2);
});

test('reloading the page while a link is being verified doesn’t use the link twice', async ({
  page,
  request,
  readMails,
  nextAnswers,
}) => {
  await registerElsewhere(request);
  const [{ link }] = (await readMails()) as [Mail];
  const operation = 'verifyRegistration';
  await nextAnswers({ operation, kind: 'silence', times: 1, done: true });
  const verification = page.waitForRequest((sent) => Boolean(sent.postData()?.includes(operation)));
  await page.goto(link);
  await verification;
  await page.reload();
  await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
});

test('a late answer to a registration doesn’t disturb a user who has gone back and signs in', async ({
  page,
}) => {
  await register(page, EMAIL, NEW_PASSWORD);
  const release = await holdBack(page, 'registerUser');
  const answer = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('registerUser')),
  );
  await page.getByTestId('AUTHORIZATION_SCREEN_REGISTER_BUTTON').click();
  await page.getByTestId('COMMON_BUTTONS_SCREEN_HEADER_BACK').last().click();
  release();
  await answer;
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
});

test('registering an existing account signs the member in if the password is right', async ({
  page,
}) => {
  await register(page, 'demo@example.com', NEW_PASSWORD);
  const button = page.getByTestId('AUTHORIZATION_SCREEN_REGISTER_BUTTON');
  await button.click();
  await expect(page.getByText(/already registered/i)).toBeInViewport();
  await page.getByTestId('COMMON_INPUTS_PASSWORD').fill(PASSWORD);
  await button.click();
  await expectTab(page, 'PORTFOLIO');
});

test('a forgotten password can be replaced once with each email', async ({ page, readMails }) => {
  await page.goto('/login');
  await page.getByTestId('LOGIN_SCREEN_FORGOT_PASSWORD_LINK').click();
  await expect(page.getByRole('heading', { name: 'Forgot Password?' })).toBeVisible();
  await page.getByTestId('COMMON_INPUTS_EMAIL').last().fill('demo@example.com');
  await pressTwice(page, 'FORGOT_PASSWORD_SCREEN_RESET_PASSWORD_BUTTON');
  await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  const mails = await readMails();
  expect(mails).toHaveLength(1);

  const [{ link }] = mails as [Mail];
  const setPassword = async () => {
    await page.goto(link);
    await page.getByPlaceholder('New password').fill(NEW_PASSWORD);
    await page.getByPlaceholder('Repeat password').fill(NEW_PASSWORD);
    await page.getByRole('button', { name: 'Set password' }).dblclick();
  };
  await setPassword();
  await expect(page.getByText('Your new password has been saved')).toBeInViewport();
  await signIn(page, 'demo@example.com', NEW_PASSWORD);
  await expectTab(page, 'PORTFOLIO');

  await setPassword();
  await expect(page.getByText('Link is invalid or expired.')).toBeInViewport();
});

test.describe('a new email address', () => {
  test.beforeEach(async ({ page }) => {
    await openAccountSettings(page);
    await page.getByTestId('PERSONAL_INFORMATION_SCREEN_CHANGE_EMAIL_BUTTON').click();
    await page.getByTestId('CHANGE_EMAIL_FIELD').fill(EMAIL);
    await page.getByTestId('CHANGE_EMAIL_PASSWORD_FIELD').fill('wrong');
    await page.getByTestId('CHANGE_EMAIL_CONFIRM_BUTTON').click();
    await expect(page.getByText('Incorrect password')).toBeVisible();
    await page.getByTestId('CHANGE_EMAIL_PASSWORD_FIELD').fill(PASSWORD);
    await page.getByTestId('CHANGE_EMAIL_CONFIRM_BUTTON').click();
    await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  });

  test('is set with the link in the email, which works only once', async ({ page, readMails }) => {
    const [{ link }] = (await readMails()) as [Mail];
    await page.goto(link);
    await expect(page.getByText('Your email was successfully updated.')).toBeInViewport();
    await expect(page.getByText(EMAIL)).toBeVisible();
    await page.goto(link);
    await expect(page.getByText(USED_UP)).toBeInViewport();
  });

  test('can be confirmed on another device', async ({ browser, readMails }) => {
    const [{ link }] = (await readMails()) as [Mail];
    const elsewhere = await browser.newPage();
    await elsewhere.goto(link);
    await expect(elsewhere.getByText('Your email was successfully updated.')).toBeInViewport();
    await signIn(elsewhere, EMAIL);
    await expectTab(elsewhere, 'PORTFOLIO');
    // This browser hasn't shown the slides of the first start, and mustn't show them to a member.
    await elsewhere.reload();
    await expectTab(elsewhere, 'PORTFOLIO');
    await elsewhere.close();
  });
});

test.describe('a new password', () => {
  const confirm = 'SETTINGS_SCREEN_CHANGE_PASSWORD_CONFIRM_CTA';

  /** Fills in the form, and checks that Enter moves the focus to the next field. */
  const fillIn = async (page: Page, current: string) => {
    const field = (name: string) =>
      page.getByTestId(`SETTINGS_SCREEN_CHANGE_PASSWORD_${name}_PASSWORD_INPUT`);
    await field('CURRENT').fill(current);
    for (const next of ['NEW', 'REPEAT']) {
      await page.keyboard.press('Enter');
      await expect(field(next)).toBeFocused();
      await field(next).fill(NEW_PASSWORD);
    }
  };

  test.beforeEach(async ({ page }) => {
    await openAccountSettings(page);
    await page.getByTestId('SETTINGS_SCREEN_CHANGE_PASSWORD_BUTTON').click();
  });

  test('replaces the old one', async ({ page }) => {
    await fillIn(page, 'wrong');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Wrong password')).toBeVisible();
    await fillIn(page, PASSWORD);
    await page.getByTestId(confirm).dblclick();
    await expect(page.getByText('Password successfully changed')).toBeInViewport();
  });

  test('that is confirmed late doesn’t close the screen to which the user has gone back', async ({
    page,
  }) => {
    await fillIn(page, PASSWORD);
    const release = await holdBack(page, 'changePassword');
    await page.getByTestId(confirm).click();
    await page.getByTestId('COMMON_BUTTONS_SCREEN_HEADER_BACK').last().click();
    release();
    await expect(page.getByText('Password successfully changed')).toBeInViewport();
    await expect(page.getByRole('heading', { name: 'Account settings' })).toBeVisible();
  });
});
