import type { Browser, BrowserContext, Page, Route } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { createTouch } from '../e2e/touch.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, traceTasks } from './measurement.ts';
import { signIn } from './session.ts';

const POSTS = 1000;
const ROUNDS = 5;
const IDLE_MS = 4000;
/** Longer than half a second, because browsers don't count layout shifts right after a tap. */
const PICTURE_DELAY_MS = 1000;

const TAB = 'ACTIVITY_TAB_RECENT';
/** The posts in the visible tab. */
const POST = '[role="tabpanel"]:not([aria-hidden="true"]) [data-testid="postItem"]';
/** Posts, and the advertisements between them. */
const ENTRY = `${POST}, ${POST.replace('postItem', 'AD_BUTTON')}`;
/** This tab is empty, because a new member doesn't follow other members. */
const EMPTY_TAB = 'ACTIVITY_TAB_FOLLOWING';
const EMPTY = "You don't follow anyone yet.";

/** Measures long tasks, blank areas and layout shifts while a long feed is scrolled. */
const measurement: Measurement = {
  title: `A feed of ${POSTS.toLocaleString('en')} posts with pictures`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await enter(browser, sandbox.url);
    try {
      await context.request.post('/sandbox/posts', { data: { count: POSTS } });
      const shift = await measureShift(context);

      const page = await openFeed(context);
      await page.waitForTimeout(IDLE_MS);
      const loaded = countLoaded(page);
      await page.evaluate(watch, ENTRY);
      const tasks = await traceTasks(browser, page, () => scroll(page, loaded));
      const { gap, mounted } = await page.evaluate(() => window.seen);
      const moved = await visitPost(page);
      await page.close();

      return [
        `${loaded()} posts scrolled   at most ${mounted} mounted at once`,
        `longest task ${Math.max(...tasks).toFixed(0)} ms   over 50 ms: ${tasks.filter((time) => time > 50).length}`,
        `longest time without a visible post ${gap.toFixed(0)} ms`,
        `moved after visiting a post: ${moved.toFixed(0)} px   layout shift by pictures: ${shift.toFixed(3)}`,
        await compareFirstPosts(browser, sandbox.url),
      ];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

declare global {
  interface Window {
    seen: { gap: number; mounted: number };
    shift: number;
  }
}

async function enter(browser: Browser, baseURL: string): Promise<BrowserContext> {
  const context = await browser.newContext({
    baseURL,
    hasTouch: true,
    screen: PHONE,
    viewport: PHONE,
  });
  const sendToApi = await signIn(context, baseURL);
  // The application must not start on the feed, because opening it with a tap is measured.
  const query = 'mutation ($payload: UserUpdateInput!) { updateUser(payload: $payload) { id } }';
  await sendToApi(query, { payload: { landing: 'WATCHLIST' } });
  return context;
}

async function openFeed(context: BrowserContext, size = PHONE): Promise<Page> {
  const page = await context.newPage();
  await page.setViewportSize(size);
  await page.goto('/');
  await page.getByTestId('FEED').tap();
  await page.getByTestId(TAB).tap();
  await page.locator(POST).first().waitFor();
  return page;
}

/**
 * Runs in the page. Records the longest time without a visible post, and the number of mounted
 * posts.
 */
function watch(post: string): void {
  const places = [0.25, 0.4, 0.55, 0.7, 0.85].map((share) => innerHeight * share);
  window.seen = { gap: 0, mounted: 0 };
  let since = performance.now();
  let frame = 0;
  const check = (now: number) => {
    const isVisible = places.some((y) =>
      document.elementFromPoint(innerWidth / 2, y)?.closest(post),
    );
    window.seen.gap = Math.max(window.seen.gap, now - since);
    if (isVisible) since = now;
    if (frame++ % 30 === 0) {
      const { length } = document.querySelectorAll(post);
      window.seen.mounted = Math.max(window.seen.mounted, length);
    }
    requestAnimationFrame(check);
  };
  requestAnimationFrame(check);
}

/** Returns a function that counts the posts that the page has loaded. */
function countLoaded(page: Page): () => number {
  let count = 0;
  page.on('response', async (response) => {
    const request = response.request();
    // Monitoring sends several JSON objects in one request.
    if (!request.postData()?.includes('"operationName":"getActivityFeed"')) return;
    const { data } = await response.json();
    const { variables } = request.postDataJSON();
    count = Math.max(count, (variables.offset ?? 0) + data.feed.results.length);
  });
  return () => count;
}

/** Swipes without a pause until all posts are loaded. */
async function scroll(page: Page, loaded: () => number): Promise<void> {
  const touch = await createTouch(page);
  const x = PHONE.width / 2;
  while (loaded() < POSTS) {
    await touch('touchStart', [x, 650]);
    for (let y = 600; y >= 200; y -= 50) await touch('touchMove', [x, y]);
    await touch('touchEnd');
    await page.waitForTimeout(250);
  }
}

/** Opens a post and goes back. Returns by how many pixels the list has moved. */
async function visitPost(page: Page): Promise<number> {
  await page.waitForTimeout(IDLE_MS);
  const description = page.locator(POST).getByTestId('POST_DESCRIPTION');
  const shown = await description.evaluateAll((all) =>
    all.findIndex((one) => one.getBoundingClientRect().top > 150),
  );
  const target = await description.nth(shown).elementHandle();
  const getTop = async () => (await target?.boundingBox())?.y ?? Number.NaN;
  const before = await getTop();
  await target?.tap();
  await page.getByTestId('POST_DETAILS_SCREEN').waitFor();
  await page.goBack();
  await page.getByTestId('POST_DETAILS_SCREEN').waitFor({ state: 'detached' });
  await target?.waitForElementState('visible');
  return Math.abs((await getTop()) - before);
}

/** Measures the layout shift when pictures load later than their posts. */
async function measureShift(context: BrowserContext): Promise<number> {
  const delay = async (route: Route) => {
    await new Promise((resolve) => setTimeout(resolve, PICTURE_DELAY_MS));
    await route.continue();
  };
  const isPicture = (url: URL) => /\.(png|jpe?g|svg|webp)$|picture|thumbnail/.test(url.pathname);
  await context.route(isPicture, delay);
  const page = await openFeed(context, { ...PHONE, height: 3000 });
  await page.evaluate(() => {
    window.shift = 0;
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) {
        const { hadRecentInput, value } = entry as PerformanceEntry & {
          hadRecentInput: boolean;
          value: number;
        };
        if (!hadRecentInput) window.shift += value;
      }
    }).observe({ type: 'layout-shift' });
  });
  await page.waitForTimeout(IDLE_MS);
  const shift = await page.evaluate(() => window.shift);
  if ((await page.getByTestId('ACTIVITY_ATTACHMENT').count()) === 0) {
    throw new Error('The first posts have no pictures.');
  }
  await page.close();
  await context.unroute(isPicture, delay);
  return shift;
}

/**
 * Compares the time until the first posts with that of an empty feed, which is independent of the
 * machine.
 */
async function compareFirstPosts(browser: Browser, url: string): Promise<string> {
  const times = { posts: [] as number[], empty: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.posts.push(await timeFeed(browser, url, TAB));
    times.empty.push(await timeFeed(browser, url, EMPTY_TAB));
  }
  const [posts, empty] = [median(times.posts), median(times.empty)];
  return `first posts ${posts.toFixed(0)} ms after the tap, ${(posts / empty).toFixed(1)} × an empty feed`;
}

async function timeFeed(browser: Browser, url: string, tab: string): Promise<number> {
  const context = await enter(browser, url);
  const page = await context.newPage();
  await page.goto('/');
  await page.getByTestId('FEED').tap();
  await page.getByTestId(tab).tap();
  // The application stores which tab was open.
  await page.waitForTimeout(IDLE_MS);
  await page.goto('/');
  await page.getByTestId('FEED').waitFor();
  await page.waitForTimeout(IDLE_MS);
  const time = await page.evaluate(
    ([post, empty]) =>
      new Promise<number>((resolve, reject) => {
        setTimeout(() => reject(new Error('The feed did not open.')), 20_000);
        const start = performance.now();
        document.querySelector<HTMLElement>('[data-testid="FEED"]')?.click();
        const check = () => {
          const isShown =
            document.querySelector(post) || document.body.textContent?.includes(empty);
          if (isShown) resolve(performance.now() - start);
          else requestAnimationFrame(check);
        };
        check();
      }),
    [POST, EMPTY] as const,
  );
  await context.close();
  return time;
}
