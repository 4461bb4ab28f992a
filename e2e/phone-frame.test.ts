import { expect, test } from './sandbox.ts';

test.use({ viewport: { width: 1280, height: 1000 }, screen: { width: 1280, height: 1000 } });

test('a wide window shows the application in the frame of a phone, and starts it only once', async ({
  page,
}) => {
  await page.goto('/');
  const frame = page.locator('iframe');
  expect(await frame.boundingBox()).toMatchObject({ width: 375, height: 812 });

  const application = frame.contentFrame();
  await expect(application.getByTestId('WELCOME_SCREEN')).toBeVisible();
  await expect(page.getByTestId('WELCOME_SCREEN')).toHaveCount(0);
  await application.getByTestId('AUTHORIZATION_SCREEN_LOGIN_LINK').click();
  await expect(page).toHaveTitle(/^.+ – Korvane$/);
  await page.goto('/');
  await expect(application.getByTestId('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE')).toHaveCSS(
    'height',
    '48px',
  );
});

test('a phone in landscape format shows elements in their usual size, also after it is turned', async ({
  page,
}) => {
  await page.setViewportSize({ width: 812, height: 375 });
  await page.goto('/');
  const frame = page.locator('iframe');
  const button = frame.contentFrame().getByTestId('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE');
  await expect(button).toHaveCSS('height', '48px');
  await page.setViewportSize({ width: 390, height: 844 });
  expect(await frame.boundingBox()).toEqual({ x: 0, y: 0, width: 390, height: 844 });
  await expect(button).toHaveCSS('height', '48px');
});

test('a narrow window shows smaller elements, which get their usual size when it becomes wider', async ({
  page,
}) => {
  await page.setViewportSize({ width: 188, height: 406 });
  await page.goto('/login');
  const button = page.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON');
  await expect(button).toHaveCSS('height', /^25/);
  await page.setViewportSize({ width: 375, height: 812 });
  await expect(button).toHaveCSS('height', '48px');
});

test('within another website, shows only a link, even without a content security policy', async ({
  page,
  sandboxUrl,
}) => {
  const elsewhere = sandboxUrl.replace('127.0.0.1', 'localhost');
  await page.route(`${elsewhere}/`, (route) =>
    route.fulfill({ contentType: 'text/html', body: `<iframe src="${sandboxUrl}"></iframe>` }),
  );
  await page.route(`${sandboxUrl}/`, async (route) => {
    const response = await route.fetch();
    const { 'content-security-policy': _, ...headers } = response.headers();
    await route.fulfill({ response, headers });
  });
  await page.goto(elsewhere);
  const frame = page.locator('iframe').contentFrame();
  await expect(frame.getByRole('link', { name: 'Korvane' })).toBeVisible();
  await expect(frame.locator('#root')).toHaveCount(0);
});
