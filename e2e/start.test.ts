import type { Page, Request } from '@playwright/test';
import { expect, expectTab, see, signIn, test } from './sandbox.ts';

test.describe('with the session of the last run', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await signIn(page, 'demo@example.com');
    await expectTab(page, 'PORTFOLIO');
  });

  for (const failure of [
    { name: 'out of reach', kind: 'network' },
    { name: 'out of order', kind: 'error', status: 503 },
    { name: 'too busy', kind: 'error', status: 429 },
  ] as const) {
    test(`a server that is ${failure.name} signs nobody out`, async ({ page, nextAnswers }) => {
      await nextAnswers({ operation: 'getUser', times: 1, ...failure });
      await page.reload();
      await expectTab(page, 'PORTFOLIO');
      await page.reload();
      await expectTab(page, 'PORTFOLIO');
    });
  }

  test('a refusal leads to the sign-in, for good', async ({ page, nextAnswers }) => {
    await nextAnswers({ operation: 'getUser', kind: 'error', status: 403, times: 1 });
    await page.reload();
    await expect(page.getByText('You have been logged out.')).toBeInViewport();
    await page.reload();
    await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
  });

  test('a slow server is waited for, but not for long', async ({ page }) => {
    const isAboutUser = (request: Request) =>
      Boolean(request.postData()?.includes('query getUser('));
    const patience = Promise.withResolvers<void>();
    await page.route('/', async (route) => {
      if (isAboutUser(route.request())) await patience.promise;
      await route.fallback();
    });
    await page.reload();
    const started = Date.now();
    await expectTab(page, 'PORTFOLIO');
    expect(Date.now() - started).toBeGreaterThan(4000);
    // What comes late changes nothing for somebody who has begun.
    await page.getByTestId('MARKETS').click();
    const answer = page.waitForResponse((response) => isAboutUser(response.request()));
    patience.resolve();
    await answer;
    await expectTab(page, 'MARKETS');
  });
});

test('a page that has lost its first script loads again, and for no picture', async ({ page }) => {
  await page.clock.install();
  await page.route('**/entry-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/login');
  const button = see(page, 'LOGIN_SCREEN_LOGIN_BUTTON');
  await expect(button).toBeVisible();

  const shown = await button.elementHandle();
  await page.evaluate(async () => {
    const picture = document.body.appendChild(new Image());
    picture.src = '/entry-of-the-house.png';
    await picture.decode().catch(() => {});
  });
  await page.clock.runFor(5000);
  expect(await shown?.evaluate((element) => element.isConnected)).toBe(true);
});

test('a linked screen opens on a line that drops each script once', async ({ page }) => {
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

test('a link opens what it names, for those who may see it', async ({ page, context }) => {
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  const opened: string[] = [];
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
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expectTab(page, 'FEED');
  await expect(title('Profile')).toBeHidden();
  await page.goto('/search/');
  await expectTab(page, 'SEARCH');
  // No screen answers this one, and another window would ask the same again.
  await page.goto('/nowhere/at-all');
  await expectTab(page, 'PORTFOLIO');
  expect(opened).toEqual([]);
});

/** Collects the names of the questions that the page asks from now on. */
const collectQuestions = (page: Page) => {
  const asked: string[] = [];
  page.on('request', (sent) => {
    const [, name] = /"operationName":"(\w+)"/.exec(sent.postData() ?? '') ?? [];
    if (name) asked.push(name);
  });
  return asked;
};

test('what a link names can be read before the application is here, and is asked for once', async ({
  page,
  request,
}) => {
  const { post } = await (await request.post('/sandbox/thread', { data: { count: 1 } })).json();
  const asked = collectQuestions(page);
  let application = Promise.withResolvers<void>();
  await page.route(/\/entry-/, async (route) => {
    await application.promise;
    await route.continue();
  });

  for (const [path, preview, question, content] of [
    [`/activity/${post}`, 'post', 'getActivity', 'POST_DETAILS_SCREEN'],
    ['/u/clara.brandt', 'person', 'getProfileDetails', 'PROFILE_SCREEN_FULL_NAME'],
    ['/database/US0378331005', 'instrument', 'getInstrumentDetails', 'SECURITY_DETAILS_SCREEN'],
  ] as const) {
    asked.length = 0;
    application = Promise.withResolvers<void>();
    await page.goto(path, { waitUntil: 'commit' });
    const splash = page.locator('#splash');
    await expect(splash).toHaveAttribute('data-preview', preview);
    application.resolve();
    await expect(see(page, content)).toBeVisible();
    await expect(splash).toHaveCount(0);
    expect(asked.filter((name) => name === question)).toHaveLength(1);
  }
});

test('the feed under a linked post waits until its reader rests or goes back', async ({
  page,
  request,
}) => {
  const { post } = await (await request.post('/sandbox/thread', { data: { count: 1 } })).json();
  const asked = collectQuestions(page);
  const open = async () => {
    asked.length = 0;
    await page.goto(`/activity/${post}`);
    await expect(page.locator('#splash')).toHaveCount(0);
    await expect.poll(() => asked).toContain('getComments');
    expect(asked).not.toContain('getActivityFeed');
  };

  await open();
  await expect.poll(() => asked, { timeout: 10_000 }).toContain('getActivityFeed');
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();

  await open();
  await page.goBack();
  await expect.poll(() => asked, { timeout: 3000 }).toContain('getActivityFeed');
});

test('the monitoring hears of screens, presses and requests from the second start on', async ({
  page,
  request,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(page.getByTestId('MARKETS')).toBeVisible();
  await page.reload();
  await page.getByTestId('MARKETS').click();
  // What waits is sent when the page is left.
  await page.goto('/sandbox/events');
  const readNames = async () => {
    const events: { name: string }[] = await (await request.get('/sandbox/event-log')).json();
    return events.map(({ name }) => name);
  };
  const reports = ['press MARKETS', 'request POST', 'view MAIN_MARKETS'];
  await expect.poll(readNames).toEqual(expect.arrayContaining(reports));
});
