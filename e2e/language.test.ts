import { expect, test } from './sandbox.ts';

test('another language shows at once, and after a restart', async ({ page }) => {
  await page.goto('/gallery?section=returns');
  await expect(page.getByText('€312.40')).toBeVisible();
  await page.getByRole('button', { name: 'de', exact: true }).click();
  await expect(page.getByText(/312,40\s€/)).toBeVisible();

  await page.goto('/gallery?section=returns');
  await expect(page.getByText(/312,40\s€/)).toBeVisible();
});
