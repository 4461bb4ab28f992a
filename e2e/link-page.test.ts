/*
 * Compares and uses the early page in `#splash` before and while the application in `#root`
 * replaces it. `openEarly` blocks the entry script with a promise, so a test can act on the early
 * page for as long as it needs and then let the application start with `takeOver`.
 * `openWithoutScreen` builds on it, but lets the application start and withholds the script of one
 * screen instead. An attribute, `data-preview`, tells when the early content is there and which
 * kind it is.
 */
import type { Page } from '@playwright/test';
import { expect, expectTab, PASSWORD, see, signIn, TRADING_TIME, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

/*
 * The page that shows the linked content before the application has loaded. It is in a closed
 * shadow root, which these tests open to read it.
 */
test.use({ now: TRADING_TIME });
// Has to be in place before the page's own scripts run, since the mode of a shadow root can't be
// changed later. For a closed root, `shadowRoot` is null and Playwright's locators don't find its
// content.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const attach = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function (options) {
      return attach.call(this, { ...options, mode: 'open' });
    };
  }),
);

const TRANSLATED_POST = '716711d294';

/** Opens a link, and holds back the application's scripts until `takeOver` is called. */
const openEarly = async (page: Page, path: string) => {
  const application = Promise.withResolvers<void>();
  await page.route(/\/entry-/, async (route) => {
    // Requests that match wait for the same promise. Once it is resolved, later ones pass without
    // delay.
    await application.promise;
    await route.continue();
  });
  // By default, `goto` waits for the load event, which can't come while a script of the document
  // is held back.
  await page.goto(path, { waitUntil: 'commit' });
  const splash = page.locator('#splash');
  await expect(splash).toHaveAttribute('data-preview');
  return {
    application,
    splash,
    async takeOver() {
      application.resolve();
      await expect(splash).toHaveCount(0);
    },
  };
};

/** Returns each line of text with its position on the screen. */
const readLines = (page: Page, part: '#splash' | '#root') =>
  page.evaluate(async (selector) => {
    // Widths of letters and line breaks depend on the font, so measuring earlier could give other
    // positions.
    await document.fonts.ready;
    const host = document.querySelector(selector);
    const walker = document.createTreeWalker(
      host?.shadowRoot?.querySelector('div') ?? host ?? document,
      NodeFilter.SHOW_TEXT,
    );
    const range = document.createRange();
    const lines: string[] = [];
    while (walker.nextNode()) {
      const { data, parentElement } = walker.currentNode as Text;
      if (!parentElement?.checkVisibility() || !data.trim()) continue;
      let line = '';
      // NaN differs from every number, so the first letter always starts a line. The empty string
      // pushed at that moment is filtered out at the end.
      let last = Number.NaN;
      for (const [index, character] of [...data].entries()) {
        range.setStart(walker.currentNode, index);
        range.setEnd(walker.currentNode, index + 1);
        const [letter] = range.getClientRects();
        // White space that the layout has collapsed has no box, and so no position.
        if (!letter) continue;
        // Positions can differ by half a pixel.
        const top = Math.round(letter.top / 2) * 2;
        // Tops of 100 and 100.5 both become 100, so the line continues. A letter at 120 closes it
        // and starts a new one, such as "16, 120: ".
        if (top !== last) {
          lines.push(line);
          line = `${Math.round(letter.left)}, ${top}: `;
        }
        line += character;
        last = top;
      }
      lines.push(line);
    }
    return lines.filter(Boolean).map((line) => line.trim());
  }, part);

for (const { locale, path, scrolled } of [
  { locale: 'en', path: `/activity/${TRANSLATED_POST}`, scrolled: 90 },
  { locale: 'de', path: '/activity/a4d4330238', scrolled: 0 },
  { locale: 'de', path: '/database/US0378331005', scrolled: 120 },
  { locale: 'fr', path: '/u/clara.brandt', scrolled: 0 },
]) {
  test.describe(`${path} in the language "${locale}"`, () => {
    test.use({ locale, viewport: { width: 375, height: 400 } });

    test('shows each line of text at the same position as the screen that replaces it', async ({
      page,
    }) => {
      const { splash, takeOver } = await openEarly(page, path);
      // Positions are relative to the window, so after scrolling, the lines only match if the
      // application takes over the scroll position too.
      await splash.locator('main').evaluate((main, top) => main.scrollTo(0, top), scrolled);
      const early = await readLines(page, '#splash');
      // `arrayContaining` accepts an empty array, so without this check a page without text would
      // pass.
      expect(early.length).toBeGreaterThan(4);
      await takeOver();
      // The finished screen may show more lines than the early page, but none of the early lines
      // may be missing or moved.
      expect(await readLines(page, '#root')).toEqual(expect.arrayContaining(early));
    });
  });
}

test('before the application has loaded, a pressed link opens at once, or when its screen is ready', async ({
  page,
}) => {
  const { splash, takeOver } = await openEarly(page, `/activity/${TRANSLATED_POST}`);
  await splash.getByRole('link', { name: '#mistakes' }).click();
  await takeOver();
  await expect(page.getByRole('heading', { name: '#mistakes' })).toBeVisible();
  await page.goBack();
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();

  // Playwright asks the latest matching route first, so the new promise applies here. It is never
  // resolved, which means that the early page alone has to open the profile and change the
  // address.
  await openEarly(page, `/activity/${TRANSLATED_POST}`);
  await splash.getByRole('link', { name: 'Bruno Falk' }).click();
  await expect(splash).toHaveAttribute('data-preview', 'person');
  await expect(page).toHaveURL('/u/brunofalk');
});

/** Opens a linked post whose screen can't be loaded until `comeBack` is called. */
const openWithoutScreen = async (page: Page) => {
  let isLost = true;
  await page.route(/\/web\/\w+\.js$/, async (route) => {
    // The name of the file doesn't tell which screen it contains, so each script is fetched and
    // searched for the name of the screen.
    const response = await route.fetch();
    const isScreen = (await response.text()).includes('"PostDetailsScreen"');
    await (isLost && isScreen ? route.abort() : route.fulfill({ response }));
  });
  const { application, splash } = await openEarly(page, '/activity/a4d4330238/?utm_source=chat');
  application.resolve();
  const failure = page.locator('#root').getByTestId('ERROR_FALLBACK');
  await expect(failure).toBeAttached();
  return {
    failure,
    splash,
    async comeBack() {
      // Going offline and back makes the browser fire its `online` event. `isLost` is cleared in
      // between, so an attempt that starts with this event already gets the script.
      await page.context().setOffline(true);
      isLost = false;
      await page.context().setOffline(false);
    },
  };
};

test('the linked content stays readable while its screen can’t be loaded, and then opens there', async ({
  page,
}) => {
  const { splash, comeBack } = await openWithoutScreen(page);
  // Nothing signals that the content was not removed, so the test gives a wrong removal time to
  // happen before it looks.
  await page.waitForTimeout(500);
  await expect(splash).toHaveAttribute('data-preview', 'post');
  await comeBack();
  await expect(splash).toHaveCount(0);
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();
});

for (const reader of ['a guest', 'a member']) {
  test(`while the screen can’t be loaded, ${reader} can reload the page, and go back from it`, async ({
    page,
  }) => {
    if (reader === 'a member') {
      await page.goto('/');
      await signIn(page, 'demo@example.com');
      await expectTab(page, 'PORTFOLIO');
      // Gives the member the same starting point as a guest, whose new page is blank: going back
      // from the link has to lead here.
      await page.goto('about:blank');
    }
    const { failure } = await openWithoutScreen(page);
    // The route and `isLost` outlive the reload, so the screen fails to load again.
    await page.reload();
    await expect(failure).toBeAttached();
    await page.goBack();
    await expect(page).toHaveURL('about:blank');
  });
}

test('in a wide window, a reload shows the last opened link again', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 812 });
  // This handler never answers, so the application can't start, and both the opened link and the
  // reload are handled without it.
  await page.route(/\/entry-/, () => {});
  await page.goto(`/activity/${TRANSLATED_POST}`, { waitUntil: 'commit' });
  const splash = page.locator('iframe').contentFrame().locator('#splash');
  await splash.locator('a[href^="/u/"]').first().click();
  await expect(splash).toHaveAttribute('data-preview', 'person');
  await page.reload({ waitUntil: 'commit' });
  await expect(splash).toHaveAttribute('data-preview', 'person');
});

test('a focused link keeps the focus when the application takes over', async ({ page }) => {
  const { splash, takeOver } = await openEarly(page, `/activity/${TRANSLATED_POST}`);
  const tag = splash.getByRole('link', { name: '#mistakes' });
  await tag.focus();
  await takeOver();
  // The splash is gone by now, so the focused element must be the application's own link.
  await expect(page.locator(':focus')).toHaveText('#mistakes');
});

test('the page gets the title of its screen, also if a finger has held back the screen', async ({
  page,
}) => {
  const { application, splash } = await openEarly(page, '/u/clara.brandt');
  const touch = await createTouch(page);
  // The finger goes down before the application may start and is lifted a second after the screen
  // is attached, so the takeover has to cope with a touch in progress.
  await touch('touchStart', [200, 300]);
  application.resolve();
  await expect(page.getByTestId('PROFILE_SCREEN_FULL_NAME')).toBeAttached();
  await page.waitForTimeout(1000);
  await touch('touchEnd');
  await expect(splash).toHaveCount(0);
  await expect(page).toHaveTitle('Clara Brandt – Korvane');
});

test('doesn’t show the profile of a blocked member before the application has loaded', async ({
  page,
  request,
}) => {
  const query = 'query ($payload: TokenInput!) { session: getToken(payload: $payload) { token } }';
  const payload = { email: 'demo@example.com', password: PASSWORD };
  const answer = await request.post('/', { data: { query, variables: { payload } } });
  const { token } = (await answer.json()).data.session;
  await page.addInitScript((session) => {
    // Init scripts also run in blank pages, where reading `localStorage` can throw.
    if (location.protocol === 'about:') return;
    localStorage['korvane.token'] = session;
    // The early content may be gone again before a locator looks for it. The observer therefore
    // leaves a lasting mark on the root element as soon as it appears.
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-preview]')) return;
      observer.disconnect();
      document.documentElement.dataset.seen = 'yes';
    }).observe(document, { attributes: true, childList: true, subtree: true });
  }, token);
  // Shows that the observer works with this session. Otherwise, the missing mark on the blocked
  // profile could also mean that it never fired.
  await page.goto('/u/clara.brandt');
  await expect(page.locator('html')).toHaveAttribute('data-seen');
  await page.goto('/u/brunofalk');
  // Waits for the application's answer first, so that the early phase is over when the mark is
  // checked. The navigation has created a new root element without the old mark.
  await expect(page.getByText('This profile was blocked by you')).toBeVisible();
  await expect(page.locator('html')).not.toHaveAttribute('data-seen');
});
