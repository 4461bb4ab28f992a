/*
 * Checks in the gallery how texts are shortened, by dividing the height of a text by its line
 * height at three window widths. The first test also expands a text, and the second makes sure
 * that markup written by users is shown as text and doesn't run.
 */
import { expect, test } from './sandbox.ts';

const LINE_HEIGHT = 22.5;

test('a long text is cut so that “Show more” fits into the last line', async ({ page }) => {
  await page.goto('/gallery?section=texts');
  const texts = page.getByTestId('LONG_TEXT');
  // A text without a box counts as 0 lines, so polling goes on. Three lines are 67.5 pixels high:
  // 67.5 / 22.5 = 3.
  const getLines = async () => ((await texts.first().boundingBox())?.height ?? 0) / LINE_HEIGHT;
  for (const width of [375, 320, 480]) {
    await page.setViewportSize({ width, height: 812 });
    await expect.poll(getLines, `${width} wide`).toBeCloseTo(3);
    await expect(texts.first()).toHaveText(/\S\.\.\. Show more$/);
  }
  await expect(texts).toHaveText([/Show more$/, /never cut\.$/, /three\.\.\. Show more$/]);
  await texts.first().getByText('Show more').click();
  await expect(texts.first()).toHaveText(/keeps the storm\.$/);
});

test('texts of other users are cut after three lines, and can’t run scripts', async ({ page }) => {
  const alerts: string[] = [];
  page.on('dialog', (dialog) => {
    alerts.push(dialog.message());
    // With a listener registered, Playwright leaves dialogs to it, and an open dialog would block
    // the page.
    return dialog.dismiss();
  });
  await page.goto('/gallery?section=posts');
  const texts = page.getByTestId('RICH_TEXT');
  const readText = async (index: number) => {
    const text = texts.nth(index).getByTestId('POST_DESCRIPTION');
    return { text: await text.innerText(), height: (await text.boundingBox())?.height ?? 0 };
  };
  await expect(page.getByText('real', { exact: true })).toHaveCSS('font-family', /^Inter-Italic/);
  for (const width of [375, 320, 480]) {
    await page.setViewportSize({ width, height: 812 });
    for (const index of [0, 1, 2, 6, 7, 8, 10]) {
      const name = `${index}, ${width} wide`;
      // The line height here is 19.5 pixels, so three lines measure 58.5.
      await expect.poll(async () => (await readText(index)).height / 19.5, name).toBeCloseTo(3);
      expect((await readText(index)).text, name).toMatch(/\S\.\.\.$/);
    }
  }
  // Tag, entity and braces have to appear exactly as typed, neither parsed nor filled in.
  await expect(texts.nth(4)).toContainText('<img src=x onerror=alert(1)> &amp; {{name}}');
  await page.getByText('Win a prize').click();
  expect(alerts).toEqual([]);
});
