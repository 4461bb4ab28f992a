/*
 * Covers how a session begins, lasts and ends: the first start, signing in from several places,
 * failures on the way, and signing out in one window or in several. Most checks change something,
 * then reload, so that they see what the browser has stored and not just what is on the screen.
 * The last group ends the session on the server behind the application's back, and expects a
 * message without loss of typed text.
 */
import type { Page } from '@playwright/test';
import { expect, expectTab, PASSWORD, see, signIn, test } from './sandbox.ts';

/**
 * Pairs of an account and the tab on which it has to land. `as const` keeps the tab names as
 * literal types instead of plain strings.
 */
const LANDINGS = [
  ['demo@example.com', 'PORTFOLIO'],
  ['new@example.com', 'FEED'],
  ['private@example.com', 'MARKETS'],
] as const;

/**
 * Needs a signed-in member. It returns after the login button is visible, so a reload or a closed
 * page that follows can't interrupt the sign-out before the application has reacted.
 */
const signOut = async (page: Page) => {
  await page.getByTestId('PROFILE').click();
  await page.getByTestId('PROFILE_SCREEN_APP_SETTINGS_BUTTON').click();
  await page.getByTestId('SETTINGS_SCREEN_LOGOUT_BUTTON').click();
  await expect(page.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON')).toBeVisible();
};

/** The welcome screen is shown only if no member is signed in. */
const expectWelcome = (page: Page) => expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();

test.beforeEach(({ page }) => page.goto('/'));

test.describe('the first start', () => {
  test.use({ isFirstStart: true });

  test('begins with the slides, the next one with the welcome screen', async ({ page }) => {
    // Places count from 0, and a ratio of 1 demands that the whole heading is in view, so a slide
    // that is still moving doesn't pass.
    const expectSlide = (place: number) =>
      expect(page.getByRole('heading').nth(place)).toBeInViewport({ ratio: 1 });
    await expectSlide(0);
    await page.keyboard.press('Tab');
    for (const next of [1, 2, 3]) {
      await page.keyboard.press('ArrowRight');
      await expectSlide(next);
    }
    await page.mouse.move(180, 300);
    // The keys have led to place 3, and a wheel turn to the left goes back by one, to place 2.
    await page.mouse.wheel(-300, 0);
    await expectSlide(2);

    await page.getByTestId('EXPLANATORY_BUTTON').click();
    await expectWelcome(page);
    // The reload stands for the second start, which must skip the slides.
    await page.reload();
    await expectWelcome(page);
  });
});

for (const [email, tab] of LANDINGS) {
  test(`${email} signs in, begins with ${tab}, stays signed in and signs out`, async ({ page }) => {
    await signIn(page, email);
    await expectTab(page, tab);
    // Without this reload, a session that lives just in memory would pass. The one after signing
    // out checks the reverse, that nothing stored brings the member back.
    await page.reload();
    await expectTab(page, tab);
    await signOut(page);
    await page.reload();
    await expectWelcome(page);
  });
}

test('signing out also signs out other windows, even if they contain unsaved input', async ({
  page,
  context,
}) => {
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  const other = await context.newPage();
  await other.goto('/');
  await other.getByTestId('PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
  await other.getByTestId('TRANSACTIONS_FORM_UNITS_FIELD').first().fill('5');
  // Dismissing a browser's question about leaving means staying on the page. The window with the
  // unsaved 5 units therefore has to reach the welcome screen without such a question.
  other.on('dialog', (dialog) => dialog.dismiss());
  await page.bringToFront();
  await signOut(page);
  await expectWelcome(other);
});

test('after signing in on a post, a guest has the options of its author', async ({
  page,
  request,
}) => {
  // Asks the server for one post of the author, so that the address doesn't rely on a fixed code.
  const query = '{ getActivities(profile: "clara.brandt", limit: 1) { results { code } } }';
  const { data } = await (await request.post('/', { data: { query } })).json();
  await page.goto(`/activity/${data.getActivities.results[0].code}`);
  await see(page, 'POST_REACTION_CTA').click();
  await page.getByRole('dialog').getByText('Log in').click();
  await signIn(page, 'demo@example.com');
  await page.getByRole('button', { name: 'Options' }).click();
  // Editing is offered after signing in on the same post, which shows that the page has noticed
  // the change from guest to author.
  await expect(see(page, 'ACTIVITY_CONTROLS_EDIT')).toBeVisible();
});

test('shows an error for a wrong password, and the next try works', async ({ page }) => {
  await signIn(page, 'demo@example.com', 'wrong');
  await expect(page.getByText('Invalid email or password')).toBeInViewport();
  await page.getByTestId('COMMON_INPUTS_PASSWORD').press('Enter');
  // The field still has the focus.
  await page.keyboard.press('ControlOrMeta+a');
  // The text replaces the selected wrong password, and the line break at its end is typed as
  // Enter, which submits the form without touching the button.
  await page.keyboard.type(`${PASSWORD}\n`, { delay: 30 });
  await expectTab(page, 'PORTFOLIO');
});

test('a failed sign-in keeps the typed text', async ({ page, nextAnswers }) => {
  await nextAnswers({ operation: 'getToken', kind: 'network', times: 1 });
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Something went wrong. Please try again!')).toBeInViewport();
  // Nothing is typed again before this press, so it can succeed only with the email and password
  // that the form has kept.
  await page.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON').click();
  await expectTab(page, 'PORTFOLIO');
});

for (const width of [375, 1280]) {
  test(`a provider’s window can be closed if the page that has opened it was reloaded, ${width} pixels wide`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 812 });
    await page.goto('/');
    // At 1280 pixels the application is inside an iframe, and locators have to go through its
    // frame. At 375 the page itself contains it.
    const application = width > 571 ? page.locator('iframe').contentFrame() : page;
    // The wait starts before the click, because a popup that opens at once would otherwise be
    // missed. The wait for closing below follows the same order.
    const opening = page.waitForEvent('popup');
    await application.getByTestId('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE').click();
    const provider = await opening;
    const choice = provider.getByRole('button').first();
    await expect(choice).toBeVisible();
    // Reloading while the provider's window is open discards the script that opened it, so closing
    // can't depend on anything which that script remembered.
    await page.reload();
    await choice.click();
    const closing = provider.waitForEvent('close', { timeout: 30_000 });
    await provider.getByRole('link', { name: 'Back to Korvane' }).click();
    await closing;
  });
}

test('signing out also works if the request to the server fails', async ({ page, nextAnswers }) => {
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  // The request to end the session fails once. The reload then shows whether the browser has
  // forgotten the member without the server's help.
  await nextAnswers({ operation: 'logout', kind: 'network', times: 1 });
  await signOut(page);
  await page.reload();
  await expectWelcome(page);
});

test('with a full storage, the browser keeps a member signed in, and shows a warning', async ({
  page,
}) => {
  await page.evaluate(() => {
    // Fills the storage with ever smaller pieces, from 4,194,304 characters down to 1. A piece
    // that doesn't fit throws and is skipped: if the first fits and 2,097,152 more don't, the loop
    // goes on with 1,048,576. At the end, hardly a character is left.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler ${size}`, 'x'.repeat(size));
      } catch {}
    }
  });
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Its storage may be full.')).toBeInViewport();
  await page.reload();
  await expectTab(page, 'PORTFOLIO');
});

test('signing out ends the session on the server, even if the page is closed at once', async ({
  page,
  request,
}) => {
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  // Has to be read before signing out, as the test later uses it without the page, to ask the
  // server directly.
  const token = await page.evaluate(() => localStorage.getItem('korvane.token'));
  // Gives undefined if the answer has no data or no member, which is how an ended session appears
  // here.
  const readEmail = async () => {
    const answer = await request.post('/', {
      data: { query: '{ me { email } }' },
      headers: { Authorization: `Token ${token}` },
    });
    return (await answer.json()).data?.me?.email;
  };
  // Proves that the token works at first. Otherwise, the undefined at the end could come from a
  // wrong token.
  expect(await readEmail()).toBe('demo@example.com');
  await signOut(page);
  await page.close();
  // Polls, because the server may handle the sign-out a little after the page is gone.
  await expect.poll(readEmail).toBeUndefined();
});

test.describe('a session that the server has ended', () => {
  const message = 'You have been logged out. Please try to login again.';

  test.beforeEach(async ({ page }) => {
    await signIn(page, 'demo@example.com');
    await expectTab(page, 'PORTFOLIO');
  });

  test('while the application was closed shows a message at the next start', async ({
    page,
    request,
  }) => {
    // Leaves the application before the session ends, so that it learns of the end at its next
    // start and not while running.
    await page.goto('about:blank');
    await request.post('/sandbox/sessions/end', { data: { email: 'demo@example.com' } });
    await page.goto('/');
    await expect(page.getByText(message)).toBeInViewport();
    await signIn(page, 'demo@example.com');
    await expectTab(page, 'PORTFOLIO');
  });

  test('while a form is saved keeps the typed text', async ({ page, request }) => {
    await page.getByRole('tab', { name: 'Dividends' }).click();
    await see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
    const security = see(page, 'TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD');
    await security.click();
    await see(page, 'FORM_INSTRUMENT_SEARCH_INPUT').fill('Microsoft');
    await see(page, 'SEARCH_SUGGESTED_INSTRUMENTS').filter({ hasText: 'Microsoft' }).click();
    const units = see(page, 'TRANSACTIONS_FORM_UNITS_FIELD');
    await units.fill('5');
    await see(page, 'TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD').fill('300');
    // The form is complete by now, so saving is what runs into the ended session.
    await request.post('/sandbox/sessions/end', { data: { email: 'demo@example.com' } });
    await see(page, 'TRANSACTIONS_FORM_SAVE').click();
    await expect(page.getByText(message)).toBeInViewport();

    await signIn(page, 'demo@example.com');
    // Locators search anew at each use, so `units` and `security` also find the fields if the form
    // was drawn again after signing in.
    await expect(units).toHaveValue('5');
    await expect(security).toContainText('Microsoft');
    await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
    await page.getByRole('button', { name: 'Discard input' }).click();
    await expectTab(page, 'PORTFOLIO');
  });

  test('keeps the typed text in every window, and signing in once is enough for all', async ({
    page,
    context,
    request,
  }) => {
    await page.getByRole('tab', { name: 'Dividends' }).click();
    // The windows belong to one context and thus share their storage. The first has already loaded
    // the application, the other two still have to.
    const windows = [page, await context.newPage(), await context.newPage()];
    await Promise.all(windows.slice(1).map((other) => other.goto('/')));
    for (const [index, one] of windows.entries()) {
      await see(one, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
      // The windows get 5, 6 and 7 units. Different values reveal a form that has taken over the
      // input of another window.
      await see(one, 'TRANSACTIONS_FORM_UNITS_FIELD').fill(`${index + 5}`);
    }
    // Only the first window's form is completed and saved. The others must show the message
    // without having saved anything themselves.
    await see(page, 'TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD').click();
    await see(page, 'FORM_INSTRUMENT_SEARCH_INPUT').fill('Microsoft');
    await see(page, 'SEARCH_SUGGESTED_INSTRUMENTS').filter({ hasText: 'Microsoft' }).click();
    await see(page, 'TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD').fill('300');
    await request.post('/sandbox/sessions/end', { data: { email: 'demo@example.com' } });
    await see(page, 'TRANSACTIONS_FORM_SAVE').click();
    for (const one of windows) await expect(one.getByText(message)).toBeInViewport();

    await signIn(page, 'demo@example.com');
    for (const [index, one] of windows.entries()) {
      await expect(see(one, 'TRANSACTIONS_FORM_UNITS_FIELD')).toHaveValue(`${index + 5}`);
    }
  });
});
