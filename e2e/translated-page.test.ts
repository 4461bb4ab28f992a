import { expect, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ now: TRADING_TIME });

declare global {
  /** Texts that React would fail to change on a translated page. */
  var fragileTexts: string[];
}

/**
 * Replaces each text with an element after each change of the page, as browsers do that translate
 * it. Runs in the page.
 */
const translateAlways = () => {
  globalThis.fragileTexts = [];
  const kept = 'font, script, style, textarea, [translate=no]';
  const translate = () => {
    const walker = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts) {
      if (!text.data.trim() || text.parentElement?.closest(kept)) continue;
      // React marks the texts that it manages by themselves, because they have neighbours.
      if (Object.keys(text).some((key) => key.startsWith('__react'))) {
        globalThis.fragileTexts.push(`"${text.data}" in "${text.parentElement?.textContent}"`);
      }
      const outer = document.createElement('font');
      outer.append(Object.assign(document.createElement('font'), { textContent: text.data }));
      text.replaceWith(outer);
    }
  };
  const changes = { characterData: true, childList: true, subtree: true };
  new MutationObserver(translate).observe(document, changes);
};

test('a translated page stays usable, and its texts change as a whole', async ({
  page,
  request,
}) => {
  await page.addInitScript(translateAlways);
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'DIVIDENDS_BUTTON').click();
  await expect(page.getByRole('heading', { name: 'Dividends' })).toBeVisible();
  await page.goBack();

  await page.getByTestId('FEED').click();
  const posts = see(page, 'POST_DESCRIPTION');
  await posts.first().click();
  const field = see(page, 'POST_COMMENT_TEXT_INPUT');
  await field.pressSequentially('Thanks @hen');
  await see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON').first().click();
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(field).toHaveValue('');
  await expect(see(page, 'POST_COMMENT_TEXT').filter({ hasText: 'Thanks @hen' })).toBeVisible();
  await field.fill('Another');
  await field.fill('');

  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await page.getByTestId('SEARCH').click();
  await see(page, 'SEARCH_MAIN_INPUT').fill('sap');
  await see(page, 'SEARCH_MAIN_INPUT').press('Enter');
  await see(page, 'SEARCH_TAB_POSTS').click();
  const found = posts.filter({ hasText: /sap/i }).first();
  await expect(found).toBeVisible();
  const words = page.getByPlaceholder('type something to search').filter({ visible: true });
  for (const text of ['sa', 's']) {
    await words.fill(text);
    await expect(posts.filter({ hasText: text }).first()).toBeVisible();
  }
  await words.fill('sap');
  await expect(found).toBeVisible();

  await see(page, 'SEARCH_TAB_SECURITIES').click();
  await see(page, 'SEARCH_SUGGESTED_INSTRUMENTS').first().click();
  for (const value of [234.5, 234.67]) {
    const quote = { isin: 'DE0007164600', currency: 'EUR', value };
    await request.post('/sandbox/quotes', { data: quote });
    await expect(see(page, 'SECURITY_PRICE')).toHaveText(`€${value.toFixed(2)}`);
  }
  expect(await page.evaluate(() => globalThis.fragileTexts)).toEqual([]);
});
