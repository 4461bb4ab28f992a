import { expect, test } from './sandbox.ts';

const LINE_HEIGHT = 22.5;

test('a long text is cut where its last line still holds the way to the rest', async ({ page }) => {
  await page.goto('/gallery?section=texts');
  const texts = page.getByTestId('LONG_TEXT');
  const getLines = async () => ((await texts.first().boundingBox())?.height ?? 0) / LINE_HEIGHT;
  for (const width of [375, 320, 480]) {
    await page.setViewportSize({ width, height: 812 });
    await expect.poll(getLines, `${width} wide`).toBeCloseTo(3);
    await expect(texts.first()).toHaveText(/\S… more$/);
  }
  await expect(texts).toHaveText([/more$/, /never cut\.$/, /three… more$/]);
  await texts.first().getByText('more').click();
  await expect(texts.first()).toHaveText(/keeps the storm\. less$/);
});
