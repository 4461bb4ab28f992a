/*
 * Tests what happens between opening an address and seeing the right screen, when the server is
 * slow or failing, scripts get lost, or the browser is too old. Many tests put a route in front of
 * a request before they navigate, because a route affects just the requests that come after it.
 * Held-back answers use a promise that the test resolves at the chosen moment. Two tests also
 * record the names of the operations sent, to find requests that are repeated or come too early.
 */
import type { Page, Request } from '@playwright/test';
import { expect, expectTab, see, signIn, test } from './sandbox.ts';

test.describe('with a signed-in member', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await signIn(page, 'demo@example.com');
    await expectTab(page, 'PORTFOLIO');
  });

  for (const failure of [
    { name: 'unreachable', kind: 'network' },
    { name: 'out of order', kind: 'error', status: 503 },
    { name: 'too busy', kind: 'error', status: 429 },
  ] as const) {
    test(`the member stays signed in if the server is ${failure.name}`, async ({
      page,
      nextAnswers,
    }) => {
      // The first reload meets the failure and the second a normal answer. A member who had been
      // signed out by the first would not be back after the second.
      await nextAnswers({ operation: 'getUser', times: 1, ...failure });
      await page.reload();
      await expectTab(page, 'PORTFOLIO');
      await page.reload();
      await expectTab(page, 'PORTFOLIO');
    });
  }

  test('a refused session signs the member out, also after a reload', async ({
    page,
    nextAnswers,
  }) => {
    // Unlike the failures above, 403 is an answer about the session itself, so the member must be
    // signed out. The second reload no longer gets this answer, and shows that the sign-out has
    // been stored.
    await nextAnswers({ operation: 'getUser', kind: 'error', status: 403, times: 1 });
    await page.reload();
    await expect(page.getByText('You have been logged out.')).toBeInViewport();
    await page.reload();
    await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
  });

  test('the start waits for a slow server, but not for long', async ({ page }) => {
    // A request without a body has no post data, and counts as not being about the user.
    const isAboutUser = (request: Request) =>
      Boolean(request.postData()?.includes('query getUser('));
    const lateAnswer = Promise.withResolvers<void>();
    await page.route('/', async (route) => {
      if (isAboutUser(route.request())) await lateAnswer.promise;
      // `fallback` hands the request to routes registered earlier, while `continue` would send it
      // past them to the network.
      await route.fallback();
    });
    const started = Date.now();
    await page.reload();
    await expectTab(page, 'PORTFOLIO');
    // The answer is still held back here, so the start has given up waiting by itself, after more
    // than 4 seconds.
    expect(Date.now() - started).toBeGreaterThan(4000);
    // A late answer doesn't change the tab that the user has selected since.
    await page.getByTestId('MARKETS').click();
    // The wait has to begin before the answer is released, or the response could pass unnoticed.
    const answer = page.waitForResponse((response) => isAboutUser(response.request()));
    lateAnswer.resolve();
    await answer;
    await expectTab(page, 'MARKETS');
  });
});

test('the page reloads if its first script fails to load, but not for a picture', async ({
  page,
}) => {
  // The clock is installed before the page loads, so that the page's timers run on it. `runFor`
  // can then play 5 seconds without waiting for them.
  await page.clock.install();
  // One failure is enough: the script requested after the reload gets through.
  await page.route('**/entry-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/login');
  const button = see(page, 'LOGIN_SCREEN_LOGIN_BUTTON');
  await expect(button).toBeVisible();

  // A handle stays bound to this one element. A locator would also find the new button after a
  // reload, and hide that there was one.
  const shown = await button.elementHandle();
  await page.evaluate(async () => {
    const picture = document.body.appendChild(new Image());
    picture.src = '/entry-picture.png';
    // The picture can't be decoded, and the rejection is swallowed. Awaiting it makes sure that
    // the failure has happened before the clock moves on.
    await picture.decode().catch(() => {});
  });
  await page.clock.runFor(5000);
  expect(await shown?.evaluate((element) => element.isConnected)).toBe(true);
});

test('a linked screen opens even if the first request for each script fails', async ({ page }) => {
  // Remembers the addresses that have failed once, so a script is aborted at its first request and
  // let through from the second on. The pattern takes names of letters, digits and underscores;
  // one with a hyphen isn't held up.
  const dropped = new Set<string>();
  await page.route(/\/web\/\w+\.js$/, (route) => {
    const script = route.request().url();
    if (dropped.has(script)) return route.continue();
    dropped.add(script);
    return route.abort();
  });
  await page.goto('/u/clara.brandt');
  await expect(see(page, 'PROFILE_SCREEN_FULL_NAME')).toBeVisible({ timeout: 15_000 });
});

test('links open their screens, or the welcome screen if a guest needs an account', async ({
  page,
  context,
}) => {
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  const opened: string[] = [];
  // Reports pages opened from now on, so the test's own page isn't among them, and the list must
  // stay empty.
  context.on('page', (other) => opened.push(other.url()));

  await page.goto('/notifications');
  await expect(title('Notifications')).toBeVisible();
  await page.goto('/settings');
  await expect(title('Welcome to korvane')).toBeVisible();

  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  await page.goto('/settings');
  await expect(title('Settings')).toBeVisible();
  await page.goto('/u/ada');
  // The profile was opened by its address, with no screen of the application before it in this
  // start. Going back leads to the feed instead.
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expectTab(page, 'FEED');
  await expect(title('Profile')).toBeHidden();
  await page.goto('/search/');
  await expectTab(page, 'SEARCH');
  // An unknown address must not open another window, which would load the application again.
  await page.goto('/nowhere/at-all');
  await expectTab(page, 'PORTFOLIO');
  expect(opened).toEqual([]);
});

/** Collects the names of all operations that the page sends from now on. */
const collectOperations = (page: Page) => {
  const operations: string[] = [];
  page.on('request', (sent) => {
    // A body with "operationName":"getComments" adds getComments. Without a body or a match,
    // `name` is undefined and nothing is added.
    const [, name] = /"operationName":"(\w+)"/.exec(sent.postData() ?? '') ?? [];
    if (name) operations.push(name);
  });
  return operations;
};

test('shows linked content before the application has loaded, and requests it only once', async ({
  page,
  request,
}) => {
  const { post } = await (await request.post('/sandbox/thread', { data: { count: 1 } })).json();
  const operations = collectOperations(page);
  // Replaced in each pass of the loop. The route reads the variable when a request arrives, so one
  // route serves all three addresses.
  let application = Promise.withResolvers<void>();
  await page.route(/\/entry-/, async (route) => {
    await application.promise;
    await route.continue();
  });

  for (const [path, preview, operation, content] of [
    [`/activity/${post}`, 'post', 'getActivity', 'POST_DETAILS_SCREEN'],
    ['/u/clara.brandt', 'person', 'getProfileDetails', 'PROFILE_SCREEN_FULL_NAME'],
    ['/database/US0378331005', 'instrument', 'getInstrumentDetails', 'SECURITY_DETAILS_SCREEN'],
  ] as const) {
    // Empties the array in place, because the listener keeps adding to this same one.
    operations.length = 0;
    application = Promise.withResolvers<void>();
    // Returns as soon as the navigation is committed, since the application's script is held back
    // until the preview has been checked.
    await page.goto(path, { waitUntil: 'commit' });
    const splash = page.locator('#splash');
    await expect(splash).toHaveAttribute('data-preview', preview);
    application.resolve();
    await expect(see(page, content)).toBeVisible();
    await expect(splash).toHaveCount(0);
    // Exactly one request means that the application has used the answer fetched for the preview.
    expect(operations.filter((name) => name === operation)).toHaveLength(1);
  }
});

test('the feed under a linked post loads when the user is idle or goes back', async ({
  page,
  request,
}) => {
  const { post } = await (await request.post('/sandbox/thread', { data: { count: 1 } })).json();
  const operations = collectOperations(page);
  const open = async () => {
    operations.length = 0;
    await page.goto(`/activity/${post}`);
    await expect(page.locator('#splash')).toHaveCount(0);
    await expect.poll(() => operations).toContain('getComments');
    // The comments have been requested by now, and the feed must not have been, or the later
    // checks would prove nothing.
    expect(operations).not.toContain('getActivityFeed');
  };

  await open();
  // The test sends no input here, so the user becomes idle and the feed follows.
  await expect.poll(() => operations, { timeout: 10_000 }).toContain('getActivityFeed');
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();

  await open();
  await page.goBack();
  await expect(async () => {
    // Keys prevent that the user counts as idle.
    await page.keyboard.press('Shift');
    expect(operations).toContain('getActivityFeed');
  }).toPass();
});

test('from the second start on, the monitoring reports screens, presses and requests', async ({
  page,
  request,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(page.getByTestId('MARKETS')).toBeVisible();
  // This reload makes the second start, from which the reports are expected.
  await page.reload();
  await page.getByTestId('MARKETS').click();
  // Leaving the page sends the waiting events.
  await page.goto('/sandbox/events');
  const readNames = async () => {
    const events: { name: string }[] = await (await request.get('/sandbox/event-log')).json();
    return events.map(({ name }) => name);
  };
  const reports = ['press MARKETS', 'request POST', 'view MAIN_MARKETS'];
  // Other events may be in the log too, and the order is free.
  await expect.poll(readNames).toEqual(expect.arrayContaining(reports));
});

test('foreign inline scripts don’t run', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
  const script = "document.body.id = 'run'";
  // Tries two ways to run the code: a script element and an `onerror` attribute. The listener is
  // added after the attribute, so the promise resolves when an attribute handler would already
  // have run.
  await page.evaluate((code) => {
    document.body.append(Object.assign(document.createElement('script'), { textContent: code }));
    const picture = document.createElement('img');
    picture.setAttribute('onerror', code);
    picture.src = 'data:,';
    document.body.append(picture);
    return new Promise((resolve) => picture.addEventListener('error', resolve));
  }, script);
  await expect(page.locator('#run')).toHaveCount(0);
});

test('a browser that is too old shows which ones are needed', async ({ page }) => {
  // Runs before the page's own scripts, so they meet a browser without this method from the start.
  await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'findLastIndex'));
  await page.goto('/');
  await expect(page.locator('body')).toHaveText(/needs Chrome or Edge \d+/);
});
