import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';

/** Types like a phone's keyboard, which composes each word and inserts it with the next space. */
const createKeyboard = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  return async (text: string) => {
    for (const [part, word = ''] of text.matchAll(/(\S*)\s|\S+$/g)) {
      const composed = word || part.trim();
      for (let end = 1; end <= composed.length; end++) {
        const letters = { text: composed.slice(0, end), selectionStart: end, selectionEnd: end };
        await devTools.send('Input.imeSetComposition', letters);
      }
      if (part !== composed) await devTools.send('Input.insertText', { text: part });
    }
  };
};

/**
 * While the editor's page loads, the browser can leave the focus in the window around it. This
 * moves the focus there, and resolves when the application has returned it to the editor.
 */
const loseFocus = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        window.addEventListener('blur', () => resolve(), { once: true });
        window.focus();
      }),
  );

test('composed words work in mentions and hashtags, and the last one is published, too', async ({
  page,
}) => {
  const type = await createKeyboard(page);
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  await see(page, 'ACTIVITY_TAB_RECENT').click();
  const additions = page.getByRole('dialog', { name: 'Add something to your post' });
  await see(page, 'CREATE_NEW_POST').click();
  await expect(additions).toBeVisible();
  await page.keyboard.press('Escape');
  const text = page.frameLocator('iframe[title="Share your thoughts"]').getByRole('textbox');
  const send = see(page, 'POST_CREATION_POST_BUTTON');
  const suggestions = see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON');
  await expect(text).toBeFocused();
  await loseFocus(page);
  await type('Dear');
  await expect(send).toBeEnabled();
  await type('Dear @hen');
  await expect(suggestions.filter({ hasText: 'henrik.lund' })).toBeVisible();
  // The text stays, and typing continues the word.
  await loseFocus(page);
  await type('rik');
  await suggestions.filter({ hasText: 'henrik.lund' }).click();
  await type('buy #gold, #silver and #oil. More');
  await expect(text).toHaveText(/More$/);
  await send.click();
  const post = see(page, 'POST_DESCRIPTION').first();
  await expect(post).toHaveText('Dear @henrik.lund buy #gold, #silver and #oil. More');
  await expect(post.getByTestId('RENDER_TREE_MENTION_BUTTON')).toHaveText([
    /@/,
    '#gold',
    '#silver',
    '#oil',
  ]);

  await page.getByRole('button', { name: 'Options' }).first().click();
  await see(page, 'ACTIVITY_CONTROLS_EDIT').click();
  await expect(additions).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(text).toBeFocused();
  await loseFocus(page);
  // With caps lock on, this key combination makes browsers underline text, which posts don't
  // support.
  await page.keyboard.press('ControlOrMeta+U');
  await type(' gold');
  await expect(text).toHaveText(/More gold$/);
  await send.click();
  await expect(post).toHaveText(/More gold$/);

  await post.click();
  await see(page, 'POST_COMMENT_TEXT_INPUT').click();
  await type('Ask @hen');
  await suggestions.filter({ hasText: 'henrik.lund' }).click();
  await type('about silver');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(see(page, 'POST_COMMENT_TEXT')).toHaveText('Ask @henrik.lund about silver');
});
