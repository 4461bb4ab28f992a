import { fileURLToPath } from 'node:url';
import { expect, type Page } from '@playwright/test';
import { see, signIn, test } from './sandbox.ts';

const PICTURE = fileURLToPath(new URL('../docs/korvane.png', import.meta.url));
const NO_PICTURE = { name: 'face.png', mimeType: 'image/png', buffer: Buffer.from('Not a face') };

const choose = async (page: Page, file: string | typeof NO_PICTURE) => {
  await see(page, 'AVATAR_EDIT').click();
  const chooser = page.waitForEvent('filechooser');
  await see(page, 'PROFILE_SCREEN_UPLOAD_AVATAR_CTA').click();
  await (await chooser).setFiles(file);
};

test('crops a picture for the profile, and keeps it when the next file isn’t a picture', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'PROFILE').click();
  await see(page, 'PROFILE_SCREEN_EDIT_PROFILE_BUTTON').click();
  await expect(see(page, 'AVATAR_IMAGE_PLACEHOLDER')).toBeVisible();

  await choose(page, PICTURE);
  const picture = page.getByRole('dialog', { name: 'Edit Image' }).locator('img').last();
  // The picture gets its size when it has loaded.
  await expect(see(page, 'IMAGE_CROPPER_USE_BUTTON')).toBeEnabled();
  const before = await picture.boundingBox();
  await page.mouse.move(200, 400);
  await page.mouse.down();
  await page.mouse.move(150, 400, { steps: 5 });
  await page.mouse.up();
  await expect
    .poll(async () => (await picture.boundingBox())?.x)
    .toBeCloseTo((before?.x ?? 0) - 50);
  await see(page, 'IMAGE_CROPPER_USE_BUTTON').click();
  await expect(see(page, 'AVATAR_IMAGE')).toBeVisible();

  await choose(page, NO_PICTURE);
  await expect(page.getByText('This file is no picture')).toBeVisible();
  await expect(see(page, 'AVATAR_IMAGE')).toBeVisible();
});
