import { expect, test } from './sandbox.ts';

test.use({ viewport: { width: 1280, height: 1000 }, screen: { width: 1280, height: 1000 } });

test('a wide window shows the application in a frame of a phone, started once', async ({
  page,
}) => {
  await page.goto('/');
  const frame = page.locator('iframe');
  expect(await frame.boundingBox()).toMatchObject({ width: 375, height: 812 });

  const application = frame.contentFrame();
  await expect(application.getByTestId('WELCOME_SCREEN')).toBeVisible();
  await expect(page.getByTestId('WELCOME_SCREEN')).toHaveCount(0);
  await expect(application.getByTestId('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE')).toHaveCSS(
    'height',
    '48px',
  );
});
