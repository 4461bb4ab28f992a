import type { Page } from '@playwright/test';
import { expect, expectTab as expectSelected, signIn, test } from './sandbox.ts';

const LINK = '/verify-user?user_id=1&timestamp=2&signature=secret';

/** Whatever is shown, the address stays the same. */
const expectTab = async (page: Page, tab: string) => {
  await expectSelected(page, tab);
  await expect(page).toHaveURL('/');
};

const openPortfolio = async (page: Page) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
};

test('the browser goes back through the application, and forward nowhere', async ({ page }) => {
  await openPortfolio(page);
  await page.getByTestId('MARKETS').click();
  await page.getByTestId('SEARCH').click();
  await expectTab(page, 'SEARCH');

  await page.goBack();
  await expectTab(page, 'MARKETS');
  await page.goBack();
  await expectTab(page, 'PORTFOLIO');
  await page.goForward();
  await page.goForward();
  await expectTab(page, 'PORTFOLIO');

  await page.getByTestId('FEED').click();
  await expectTab(page, 'FEED');
  await page.goBack();
  await expectTab(page, 'PORTFOLIO');
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('in a wide window, too, one step back leaves a page that was loaded again', async ({
  page,
}) => {
  await openPortfolio(page);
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

test('a double click opens one screen, and selects nothing on the next', async ({ page }) => {
  await openPortfolio(page);
  await page.getByTestId('SECURITY_CARD').first().dblclick();
  await expect(page.getByTestId('SECURITY_DETAILS_SCREEN')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('SECURITY_DETAILS_SCREEN')).toHaveCount(0);
  expect(await page.evaluate(() => getSelection()?.type)).toBe('None');
});

test('a screen that a link has opened leads back, and is not opened again', async ({ page }) => {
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

for (const { server, operation, kind, path, screen } of [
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
] as const) {
  test(`a link whose page is loaded again because of a ${server} server is opened again`, async ({
    page,
    nextAnswers,
  }) => {
    await nextAnswers({ operation, kind, times: 1 });
    await page.goto(path);
    // By then the rest of the application has given up waiting for the linked screen.
    await page.waitForTimeout(7000);
    await page.reload();
    await expect(page.getByTestId(screen)).toBeVisible();
  });
}

test('a page that begins anew in a larger window shows the same', async ({ page }) => {
  await page.setViewportSize({ width: 188, height: 406 });
  await page.goto('/u/brunofalk');
  const name = 'PROFILE_SCREEN_FULL_NAME';
  await expect(page.getByTestId(name)).toBeVisible();
  await page.setViewportSize({ width: 1280, height: 812 });
  await expect(page.locator('iframe').contentFrame().getByTestId(name)).toBeVisible();
});

for (const width of [375, 1280]) {
  test(`no secret of a link stays in the address bar, ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 812 });
    await page.goto(LINK);
    await expect(page).toHaveURL('/');
    const readAddresses = () =>
      Promise.all(page.frames().map((frame) => frame.evaluate(() => location.href)));
    await expect.poll(readAddresses).not.toContainEqual(expect.stringContaining('secret'));
  });
}

test('who has not finished the onboarding goes on there with every start', async ({ page }) => {
  await page.goto('/');
  // Its code comes when it is needed, and not always at the second attempt.
  let losses = 0;
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isNeeded = (await response.text()).includes('onboarding:interests_title');
    if (losses === 2 || !isNeeded) return route.fulfill({ response });
    losses += 1;
    return route.abort();
  });
  await signIn(page, 'fresh@example.com');
  await page.getByRole('button', { name: 'Try again' }).click();
  const step = page.getByRole('heading', { name: 'Your profile' });
  await expect(step).toBeVisible();
  await page.reload();
  await expect(step).toBeVisible();
});
