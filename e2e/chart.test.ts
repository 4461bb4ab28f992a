import type { Page } from '@playwright/test';
import { day } from '../apps/mobile/src/features/gallery/prices.ts';
import { expect, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ hasTouch: true, timezoneId: 'Europe/Berlin' });

const openChart = async (page: Page) => {
  await page.goto('/gallery?section=charts');
  const chart = page.getByRole('slider').first();
  await chart.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const { y = 0 } = (await chart.boundingBox()) ?? {};
  const touch = await createTouch(page);
  return { chart, middle: y + 125, price: page.getByTestId('PRICE'), touch };
};

const NOW = '€386.40';
const priceAt = (index: number) => day[index]?.value ?? 0;
const showPrice = (index: number) => `€${priceAt(index).toFixed(2)}`;

test('the marker stays under the finger in every frame, and the price changes with it', async ({
  page,
}) => {
  const { chart, middle, price, touch } = await openChart(page);
  await touch('touchStart', [50, middle]);
  await touch('touchMove', [60, middle]);
  const label = chart.getByText('(LSX)');
  await expect(label).toBeVisible();

  // Animation frames run directly before the browser paints.
  const distances = await label.evaluateHandle((text) => {
    const seen: number[] = [];
    document.addEventListener('pointermove', ({ clientX }) =>
      requestAnimationFrame(() => {
        const { left, width } = text.getBoundingClientRect();
        seen.push(Math.abs(left + width / 2 - clientX));
      }),
    );
    return seen;
  });
  for (let x = 70; x <= 200; x += 10) await touch('touchMove', [x, middle]);
  await expect(price).toHaveText(showPrice(100));
  await expect(label).toHaveText('15:50, 22. Dec (LSX)');
  expect(Math.max(...(await distances.jsonValue()))).toBeLessThan(5);
  expect((await distances.jsonValue()).length).toBeGreaterThan(5);

  await touch('touchEnd');
  await expect(price).toHaveText(NOW);
  await expect(label).toHaveCount(0);
});

test('a vertical swipe on the chart scrolls the page', async ({ page }) => {
  const { chart, middle, price, touch } = await openChart(page);
  await touch('touchStart', [100, middle]);
  for (let way = 10; way <= 150; way += 10) {
    await touch('touchMove', [100 + way / 5, middle - way]);
  }
  await expect(price).toHaveText(NOW);
  await touch('touchEnd');
  await expect.poll(async () => (await chart.boundingBox())?.y).toBeLessThan(middle - 200);
});

test('two fingers show the change between two points, and one finger shows a point', async ({
  page,
}) => {
  const { chart, middle, price, touch } = await openChart(page);
  await touch('touchStart', [100, middle]);
  await touch('touchStart', [100, middle], [150, middle]);
  await touch('touchMove', [200, middle], [60, middle]);
  const change = priceAt(100) - priceAt(30);
  await expect(chart.getByText(`-€${Math.abs(change).toFixed(2)}`)).toBeVisible();
  await expect(chart.getByText(showPrice(30))).toBeVisible();
  await expect(price).toHaveText(NOW);

  await touch('touchEnd', [200, middle]);
  await expect(price).toHaveText(showPrice(30));
  await touch('touchEnd');
  await expect(price).toHaveText(NOW);
});

test('hovering and arrow keys show the price of a point', async ({ page }) => {
  const { chart, middle, price } = await openChart(page);
  await page.mouse.move(200, middle);
  await expect(price).toHaveText(showPrice(100));
  await page.mouse.move(200, middle - 200);
  await expect(price).toHaveText(NOW);

  await chart.focus();
  await page.keyboard.press('Home');
  await page.keyboard.press('ArrowRight');
  await expect(price).toHaveText(showPrice(1));
  await expect(chart).toHaveAttribute('aria-valuetext', `${showPrice(1)}, 7:35, 22. Dec`);
  await page.keyboard.press('Escape');
  await expect(price).toHaveText(NOW);
  await expect(chart).toHaveAccessibleName(/from €394\.02 .* lowest €383\.65, highest €394\.02/);
});

test('the price is that of the marker if the period changes right after a movement', async ({
  page,
}) => {
  const { chart, price } = await openChart(page);
  await chart.evaluate(async (element) => {
    const { x } = element.getBoundingClientRect();
    for (const place of [100, 200]) {
      const event = { bubbles: true, clientX: x + place, pointerType: 'mouse' };
      element.dispatchEvent(new PointerEvent('pointermove', event));
    }
    document.querySelector<HTMLElement>('[data-testid="PERIOD_year"]')?.click();
    // The second position is only looked up after a while.
    await new Promise((resolve) => setTimeout(resolve, 500));
  });
  await expect(price).not.toHaveText(NOW);
  await expect(chart).toHaveAttribute('aria-valuetext', RegExp(`^${await price.textContent()}, `));
});

test('the line changes to another period with an animation', async ({ page }) => {
  await openChart(page);
  const line = page.getByTestId('PERFORMANCE_CHART').first().locator('path').first();
  const shapes = await line.evaluateHandle((path) => {
    const seen = new Set<string | null>();
    const record = () => seen.add(path.getAttribute('d'));
    new MutationObserver(record).observe(path, { attributeFilter: ['d'] });
    return seen;
  });
  await page.getByTestId('PERIOD_year').click();
  // Few, because a busy machine renders few frames. Without an animation there is only one shape.
  await expect.poll(() => shapes.evaluate(({ size }) => size)).toBeGreaterThan(3);
});

test('the dot of a single price isn’t cut off at the edge', async ({ page }) => {
  await page.goto('/gallery?section=charts');
  const dot = page.getByTestId('PERFORMANCE_CHART').locator('path[stroke-width="8"]');
  const place = await dot.evaluate((path: SVGPathElement) => {
    const chart = path.ownerSVGElement?.getBoundingClientRect();
    return path.getBoundingClientRect().left - (chart?.left ?? 0);
  });
  // The centre of the dot, which is 8 pixels wide.
  expect(place).toBe(4);
});
