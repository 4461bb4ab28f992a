/*
 * Tests how the application treats the browser's history, address bar and window. At a width of
 * 1280 pixels it runs in an iframe, so the wide cases look up their elements through that frame.
 * The address stays at "/" while tabs change, so screens are recognised by the selected tab or by
 * test ids, and about:blank shows that the application was left.
 */
import type { Page } from '@playwright/test';
import { expect, expectTab as expectSelected, signIn, test } from './sandbox.ts';

const LINK = '/verify-user?user_id=1&timestamp=2&signature=secret';

/** Checks the selected tab, and that the address doesn't change. */
const expectTab = async (page: Page, tab: string) => {
  await expectSelected(page, tab);
  await expect(page).toHaveURL('/');
};

/**
 * Returns once the portfolio is selected, so the following steps begin from a known place in the
 * history.
 */
const openPortfolio = async (page: Page) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
};

test('the browser’s back button goes back in the application, and the forward button does nothing', async ({
  page,
}) => {
  await openPortfolio(page);
  await page.getByTestId('MARKETS').click();
  await page.getByTestId('SEARCH').click();
  await expectTab(page, 'SEARCH');

  await page.goBack();
  await expectTab(page, 'MARKETS');
  await page.goBack();
  await expectTab(page, 'PORTFOLIO');
  // Two steps forward, as many as were taken back, must leave the portfolio selected.
  await page.goForward();
  await page.goForward();
  await expectTab(page, 'PORTFOLIO');

  await page.getByTestId('FEED').click();
  await expectTab(page, 'FEED');
  await page.goBack();
  await expectTab(page, 'PORTFOLIO');
  // The visits to other tabs may leave no entries behind, so one step from the portfolio leads to
  // the blank page from before.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('in a wide window, one step back leaves the page after a reload', async ({ page }) => {
  await openPortfolio(page);
  // Puts a blank page into the history before the wide start, as the target of the step back.
  await page.goto('about:blank');
  await page.setViewportSize({ width: 1280, height: 812 });
  await page.goto('/');
  const tab = (name: string) => page.locator('iframe').contentFrame().getByTestId(name);
  for (const name of ['MARKETS', 'SEARCH']) {
    await tab(name).click();
    await expect(tab(name)).toHaveAttribute('aria-selected', 'true');
  }
  await page.reload();
  await expect(tab('PORTFOLIO')).toHaveAttribute('aria-selected', 'true');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('a double click opens only one screen, and selects no text there', async ({ page }) => {
  await openPortfolio(page);
  await page.getByTestId('SECURITY_CARD').first().dblclick();
  await expect(page.getByTestId('SECURITY_DETAILS_SCREEN')).toBeVisible();
  // A second screen opened by the double click would still be there after one step back.
  await page.goBack();
  await expect(page.getByTestId('SECURITY_DETAILS_SCREEN')).toHaveCount(0);
  // The type is "None" without a selection, and "Range" when the second click has marked text.
  expect(await page.evaluate(() => getSelection()?.type)).toBe('None');
});

test('a screen opened by a link can be closed, and a reload doesn’t open it again', async ({
  page,
}) => {
  await page.goto('/u/ada');
  const back = page.getByTestId('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  await back.click();
  await expectTab(page, 'FEED');
  await expect(back).toBeHidden();
  await page.goForward();
  await expect(back).toBeHidden();

  await page.reload();
  await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
  await expect(page).toHaveURL('/');
});

for (const { server, operation, kind, path, screen, times = 1 } of [
  {
    server: 'slow',
    operation: 'getActivity',
    kind: 'silence',
    path: '/activity/a4d4330238',
    screen: 'POST_DETAILS_SCREEN',
  },
  {
    server: 'failing',
    operation: 'getSharedDashboard',
    kind: 'error',
    path: '/dashboard/abcdefghij',
    screen: 'NOT_FOUND_SCREEN',
  },
  {
    server: 'failing',
    operation: 'getActivity',
    kind: 'error',
    path: '/activity/abcdefghij/reactions',
    screen: 'NOT_FOUND_SCREEN',
  },
  {
    server: 'failing',
    operation: 'getNotifications',
    kind: 'error',
    path: '/notifications',
    screen: 'NOTIFICATION_SCREEN',
    // Opening the link asks twice.
    times: 2,
  },
] as const) {
  // The first visit uses up the arranged failures, so the reload gets regular answers. It must
  // then show the linked screen, or the one for missing content if the server has nothing under
  // that code.
  test(`a reload opens ${path} again when the server was ${server}`, async ({
    page,
    nextAnswers,
  }) => {
    if (path === '/notifications') {
      await openPortfolio(page);
      // The portfolio also asks for notifications, and would use up an answer.
      await page.goto('about:blank');
    }
    await nextAnswers({ operation, kind, times });
    await page.goto(path);
    // Long enough for the application to load its other screens without the linked one.
    await page.waitForTimeout(7000);
    await page.reload();
    await expect(page.getByTestId(screen)).toBeVisible();
  });
}

test('a window that becomes much larger reloads the page, and shows the same screen', async ({
  page,
}) => {
  await page.setViewportSize({ width: 188, height: 406 });
  await page.goto('/u/brunofalk');
  const name = 'PROFILE_SCREEN_FULL_NAME';
  await expect(page.getByTestId(name)).toBeVisible();
  // From 188 to 1280 pixels, the screen moves from the page itself into the iframe.
  await page.setViewportSize({ width: 1280, height: 812 });
  await expect(page.locator('iframe').contentFrame().getByTestId(name)).toBeVisible();
});

for (const width of [375, 1280]) {
  test(`removes the secret of a link from the address bar, ${width} pixels wide`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 812 });
    await page.goto(LINK);
    await expect(page).toHaveURL('/');
    // Reads the referrer too, because an iframe can receive the address of the page around it
    // there. The narrow and the wide case differ in whether there is such a frame.
    const readAddresses = () =>
      Promise.all(
        page.frames().map((frame) => frame.evaluate(() => location.href + document.referrer)),
      );
    await expect.poll(readAddresses).not.toContainEqual(expect.stringContaining('secret'));
  });
}

test('every start continues an unfinished onboarding', async ({ page }) => {
  await page.goto('/');
  // The code of the onboarding is loaded later, or in advance while the user signs in.
  let isLost = true;
  // Recognises the onboarding by a text in the script, and drops it while isLost is set. The
  // variable is read at each request, so clearing it lets the retry through without another route.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isOnboarding = (await response.text()).includes('onboarding:interests_title');
    return isLost && isOnboarding ? route.abort() : route.fulfill({ response });
  });
  await signIn(page, 'fresh@example.com');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  isLost = false;
  await retry.click();
  const step = page.getByRole('heading', { name: 'Your profile' });
  await expect(step).toBeVisible();
  await page.reload();
  await expect(step).toBeVisible();
});
