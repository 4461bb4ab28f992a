import { expect, test } from './sandbox.ts';

test.use({ viewport: { width: 1280, height: 1000 }, screen: { width: 1280, height: 1000 } });

test('a wide window shows the application in a frame of a phone, started once', async ({
  page,
}) => {
  await page.goto('/');
  const frame = page.locator('iframe');
  expect(await frame.boundingBox()).toMatchObject({ width: 375, height: 812 });

  const application = frame.contentFrame();
  await expect(application.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
  await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toHaveCount(0);
  await expect(application.getByTestId('LOGIN_SCREEN_LOGIN_BUTTON')).toHaveCSS('height', '48px');
});
