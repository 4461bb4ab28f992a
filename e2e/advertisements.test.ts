import { expect, see, signIn, test } from './sandbox.ts';

interface LoggedEvent {
  name: string;
}

test('advertisements are marked, can be opened and hidden, and no event contains typed text', async ({
  page,
  request,
}) => {
  const marker = 'quokka';
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  const banner = see(page, 'BANNER_AD');
  await expect(banner).toContainText('Promoted');
  await see(page, 'BANNER_AD_OPTIONS').click();
  await see(page, 'BANNER_AD_HIDE_BUTTON').click();
  await expect(banner).toHaveCount(0);

  await page.getByTestId('FEED').click();
  const opening = page.waitForEvent('popup');
  await see(page, 'AD_BUTTON').first().getByRole('button', { name: 'Learn More' }).click();
  const advertiser = await opening;
  await expect(advertiser.getByRole('heading', { level: 1 })).toBeVisible();
  await advertiser.close();

  await page.getByTestId('SEARCH').click();
  await see(page, 'SEARCH_MAIN_INPUT').fill(marker);
  await see(page, 'SEARCH_CANCEL_BUTTON').click();
  await page.getByTestId('PORTFOLIO').click();
  await expect(banner).toBeVisible();

  // Leaving the page sends the waiting events.
  await page.goto('/sandbox/events');
  const readEvents = async (): Promise<LoggedEvent[]> =>
    (await request.get('/sandbox/event-log')).json();
  await expect
    .poll(async () => (await readEvents()).map(({ name }) => name))
    .toEqual(expect.arrayContaining(['ad_clicked', 'ad_viewed', 'search_cancelled', 'identify']));
  expect(JSON.stringify(await readEvents())).not.toContain(marker);
});
