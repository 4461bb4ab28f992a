import type { Page, Request } from '@playwright/test';
import { expect, expectTab, holdBack, readOperation, see, signIn, test } from './sandbox.ts';

const openFeed = async (page: Page, email = 'demo@example.com') => {
  await page.goto('/login');
  await signIn(page, email);
  await page.getByTestId('FEED').click();
};

const openComposer = async (page: Page) => {
  // If several windows are open, only the one in front receives keys.
  await page.bringToFront();
  await see(page, 'CREATE_NEW_POST').click();
  const sheet = page.getByRole('dialog', { name: 'Add something to your post' });
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  const text = page.frameLocator('iframe[title="Share your thoughts"]').getByRole('textbox');
  await expect(text).toBeFocused();
  return text;
};

const isAbout = (operation: string) => (request: Request) =>
  readOperation(request).operationName === operation;

const PLACE = 'taken at home';
/** Adds metadata to a picture, as phones do. */
const addMetadata = (jpeg: Buffer) => {
  const metadata = Buffer.from(`Exif\0\0${PLACE}`);
  const head = Buffer.from([0xff, 0xe1, 0, metadata.length + 2]);
  return Buffer.concat([jpeg.subarray(0, 2), head, metadata, jpeg.subarray(2)]);
};

const addPicture = async (page: Page, color: string) => {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40"><rect width="60" height="40" fill="${color}"/></svg>`;
  const content = await page.evaluate(async (svg) => {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: 60, height: 40 });
    canvas.getContext('2d')?.drawImage(image, 0, 0);
    return canvas.toDataURL('image/jpeg').replace(/^.*,/, '');
  }, picture);
  const choosing = page.waitForEvent('filechooser');
  await see(page, 'POST_CREATION_IMAGE_GALLERY').click();
  await (await choosing).setFiles({
    buffer: addMetadata(Buffer.from(content, 'base64')),
    mimeType: 'image/jpeg',
    name: `${color}.jpeg`,
  });
};

test('writes a post, keeps it over a reload, publishes, edits and deletes it', async ({ page }) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  await page.getByTestId('FEED').click();
  await see(page, 'ACTIVITY_TAB_RECENT').click();

  const text = await openComposer(page);
  const pictures = see(page, 'ACTIVITY_ATTACHMENT');
  await addPicture(page, 'red');
  await expect(pictures).toHaveCount(1);
  await addPicture(page, 'blue');
  await expect(pictures).toHaveCount(2);
  await text.click();
  // With one character less, there would be two suggestions. So these belong to the whole word.
  await page.keyboard.type('Thanks, @hen');
  await expect(see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON')).toHaveCount(1);
  await page.keyboard.press('Enter');
  await page.keyboard.press('Backspace');
  await page.keyboard.type(', for ');
  await expect(text.locator('mention')).toHaveText('@henrik.lund');
  await page.keyboard.type('$appl');
  await see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON').first().click();
  await page.keyboard.press('ControlOrMeta+b');
  await page.keyboard.type('because');
  await page.keyboard.press('Enter');
  await page.keyboard.type('- of #patience');
  await page.keyboard.press('Tab');
  await expect(text.locator('li')).toHaveClass('ql-indent-1');
  await expect(text).toHaveText('Thanks, @henrik.lund, for $AAPL becauseof #patience');

  await page.reload();
  await page.getByTestId('FEED').click();
  await openComposer(page);
  await expect(pictures).toHaveCount(2);
  await page.keyboard.type(' and time');

  const sent: (Buffer | null)[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT') sent.push(request.postDataBuffer());
  });
  const publish = await holdBack(page, 'createActivity');
  await see(page, 'POST_CREATION_POST_BUTTON').click();
  await expect(page.getByText('Activity is being posted')).toBeVisible();
  publish();
  await expect(page.getByText('Your post is published.')).toBeAttached();
  await expect(page.getByText('Activity is being posted')).toHaveCount(0);
  expect(sent.map((file) => file?.includes(PLACE))).toEqual([false, false]);
  const post = see(page, 'POST_DESCRIPTION').first();
  await expect(post).toHaveText('Thanks, @henrik.lund, for $AAPL becauseof #patience and time');
  await expect(post.getByText('because', { exact: true })).toHaveCSS('font-family', /Bold/);

  const openMenu = () => page.getByRole('button', { name: 'Options' }).first().click();
  await openMenu();
  await see(page, 'ACTIVITY_CONTROLS_EDIT').click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Add something to your post' })).toBeHidden();
  await expect(text).toBeFocused();
  await page.keyboard.type('. Really');
  await addPicture(page, 'green');
  await expect(pictures).toHaveCount(3);
  const reloads: Request[] = [];
  page.on('request', (request) => {
    if (isAbout('getActivityFeed')(request)) reloads.push(request);
  });
  const release = await holdBack(page, 'updateActivity');
  const change = page.waitForRequest(isAbout('updateActivity'));
  const send = see(page, 'POST_CREATION_POST_BUTTON');
  await send.click();
  await change;
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await text.click();
  await page.keyboard.press('ControlOrMeta+End');
  await page.keyboard.type(' so');
  release();
  await expect(send.getByText('Post')).toBeVisible();
  await expect(text).toHaveText(/Really so$/);
  await expect(pictures).toHaveCount(3);
  await send.click();
  await expect(post).toHaveText(/and time\. Really so$/);
  expect(reloads).toEqual([]);

  await openMenu();
  await see(page, 'ACTIVITY_CONTROLS_DELETE').click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(post).not.toHaveText(/Really/);
});

test('pasted text keeps only the formats of posts, and runs no scripts', async ({ page }) => {
  await openFeed(page);
  const text = await openComposer(page);
  const paste = (html: string) =>
    text.evaluate((field, content) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/html', content);
      const options = { bubbles: true, cancelable: true, clipboardData };
      field.dispatchEvent(new ClipboardEvent('paste', options));
    }, html);
  await paste(`<h1 style="color: red">A <b>word</b></h1><script>document.title = 'run'</script>
    <img src="x" onerror="document.title = 'run'"><ol><li>one</li></ol>
    <p><a href="javascript:alert(1)">bad</a> <a href="https://example.com/">good</a> www.example.com</p>
    <p><a href="https://example.com/">korvane.example/login</a></p>
    <mention class="mention" data-type="profile" data-value="evil">@friend</mention>`);

  await expect(text.locator('strong')).toHaveText('word');
  await expect(text.locator('li')).toHaveText('one');
  await expect(text.locator('a')).toHaveText(['good', 'www.example.com', 'https://example.com/']);
  await expect(text.locator('img, script, mention, [style*=color]')).toHaveCount(0);
  expect(await text.evaluate(() => document.title)).toBe('');
});

test('keeps text that is typed before the editor has loaded', async ({ page }) => {
  const devTools = await page.context().newCDPSession(page);
  // On a fast computer, the editor loads before the first key is pressed.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await openFeed(page);
  await see(page, 'CREATE_NEW_POST').click();
  const sheet = page.getByRole('dialog', { name: 'Add something to your post' });
  await expect(sheet).toBeVisible();
  // At this speed, the sheet can be visible before it handles keys.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden({ timeout: 5000 });
  }).toPass();
  await page.keyboard.type('Hello wi');
  await page.keyboard.press('Backspace');
  const text = page.frameLocator('iframe[title="Share your thoughts"]').getByRole('textbox');
  await expect(text).toBeFocused();
  await expect(text).toHaveText('Hello w');
  await page.keyboard.type('orld');
  await expect(text).toHaveText('Hello world');
});

test('text typed right after choosing a suggestion doesn’t become part of the name', async ({
  page,
}) => {
  await openFeed(page);
  const text = await openComposer(page);
  await page.keyboard.type('Thanks, @hen');
  const suggestion = see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON');
  await expect(suggestion).toHaveCount(1);
  // On a busy computer, the next characters can arrive in the editor before the name.
  await page.locator('iframe[title="Share your thoughts"]').evaluate((frame: HTMLIFrameElement) => {
    const editor = frame.contentWindow;
    const postMessage = (message: string) =>
      setTimeout(() => editor?.postMessage(message, '*'), 1000);
    const focus = () => editor?.focus();
    Object.defineProperty(frame, 'contentWindow', { value: { focus, postMessage } });
  });
  await suggestion.click();
  await text.pressSequentially('for');
  await expect(text).toHaveText('Thanks, @henrik.lund for');
  await page.keyboard.type(' gold');
  await expect(text).toHaveText('Thanks, @henrik.lund for gold');
});

test('a suggestion chosen before a word keeps that word, also when it is undone', async ({
  page,
}) => {
  await openFeed(page);
  const text = await openComposer(page);
  const suggestion = see(page, 'POST_CREATION_MENTION_SUGGESTION_BUTTON');
  await page.keyboard.type('gold');
  await page.keyboard.press('Home');
  for (const choose of [() => suggestion.click(), () => page.keyboard.press('Enter')]) {
    await page.keyboard.type('@hen');
    await expect(suggestion).toHaveCount(1);
    await choose();
    await expect(text).toHaveText('@henrik.lund gold');
    await page.keyboard.press('ControlOrMeta+z');
    await expect(text).toHaveText('@hengold');
    for (const _ of '@hen') await page.keyboard.press('Backspace');
  }
});

test('the tour of the composer doesn’t open while the user is typing', async ({ page }) => {
  await openFeed(page, 'new@example.com');

  const release = await holdBack(page, 'getTooltips');
  const text = await openComposer(page);
  await page.keyboard.type('Hello ');
  const answer = page.waitForResponse((response) => isAbout('getTooltips')(response.request()));
  release();
  await (await answer).finished();
  await page.keyboard.type('new world', { delay: 50 });
  await expect(text).toHaveText('Hello new world');
  const card = see(page, 'FEATURE_ONBOARDING_VIEW');
  await expect(card).toHaveCount(0);

  // The next time, it opens before the editor.
  await page.reload();
  await page.getByTestId('FEED').click();
  await see(page, 'CREATE_NEW_POST').click();
  await expect(card).toContainText('Add a trade to your post');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Tab');
  for (const label of ['Next', 'Next', 'Let’s go!']) {
    await expect(card.getByRole('button', { name: label })).toBeFocused();
    await page.keyboard.press('Enter');
  }
  await expect(card).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(text).toBeFocused();
  await page.keyboard.type('!');
  await expect(text).toHaveText('Hello new world!');
});

test('everything above the text reacts at the first touch, although the composer’s menu is open', async ({
  page,
}) => {
  await openFeed(page);
  await see(page, 'CREATE_NEW_POST').click();
  const menu = see(page, 'POST_CREATION_GIF');
  await menu.hover();
  // At its lower edge, next to the text.
  await see(page, 'POST_CREATION_PRIVACY_BUTTON').click({ position: { x: 20, y: 14 } });
  await see(page, 'POST_CREATION_PUBLIC').click();
  await menu.hover();
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expect(page.getByTestId('POST_CREATION_GENERAL_SCREEN')).toHaveCount(0);

  // The Tab key reaches the text as well, and then the menu would cover what is written.
  await see(page, 'CREATE_NEW_POST').click();
  await menu.hover();
  await page.frameLocator('iframe').getByRole('textbox').focus();
  await expect(menu).toHaveCount(0);
});

test('posts and drafts from several windows aren’t lost', async ({ page, context }) => {
  await openFeed(page);
  const other = await context.newPage();
  await other.goto('/');
  await other.getByTestId('FEED').click();

  await openComposer(page);
  await page.keyboard.type('Sent from the first');
  await context.setOffline(true);
  await see(page, 'POST_CREATION_POST_BUTTON').click();
  await expect(see(page, 'CREATE_NEW_POST')).toBeVisible();
  await see(other, 'ACTIVITY_TAB_RECENT').click();
  await page.close();
  await context.setOffline(false);

  // The other window publishes the post.
  const sent = see(other, 'POST_DESCRIPTION').filter({ hasText: 'Sent from the first' });
  await expect(sent).toHaveCount(1);
  await openComposer(other);
  await other.keyboard.type('Begun in the second');
  const last = await context.newPage();
  await last.goto('/');
  await last.getByTestId('FEED').click();
  await expect(see(last, 'POST_DESCRIPTION').filter({ hasText: 'Sent from' })).toHaveCount(1);
  await other.close();
  await expect(await openComposer(last)).toHaveText('Begun in the second');
});

test('shows a message about a picture that failed to upload, and can send it again', async ({
  page,
  nextAnswers,
}) => {
  await openFeed(page);
  await see(page, 'ACTIVITY_TAB_RECENT').click();
  await openComposer(page);
  await page.keyboard.type('All in red');
  await addPicture(page, 'red');
  await expect(see(page, 'ACTIVITY_ATTACHMENT')).toHaveCount(1);
  await nextAnswers({ operation: 'createMediaActivity', kind: 'error', status: 400, times: 4 });
  await see(page, 'POST_CREATION_POST_BUTTON').click();
  const notice = page.getByText("One picture couldn't be added to your post");
  await notice.click();
  await expect(notice).toHaveCount(0);
  const post = page.getByRole('article').filter({ hasText: 'All in red' });
  await expect(post.getByTestId('ACTIVITY_ATTACHMENT')).toHaveCount(1);
});
