/*
 * Drives the screens of posts, comments and answers in a browser. Tests that need their own posts
 * or threads create them through sandbox requests, then walk through the pages as a guest or a
 * signed-in member. Data added after a page was loaded and answers that are held back produce the
 * stale and late states that the screens must cope with. Locators are looked up anew at each use,
 * so one constant can serve before and after a change.
 */
import { expect, holdBack, see, signIn, TRADING_TIME, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ now: TRADING_TIME });

const FIELD = 'POST_COMMENT_TEXT_INPUT';
const TEXT = 'POST_COMMENT_TEXT';

test('a guest’s draft of an answer is kept until the sign-in; a link opens a single answer', async ({
  page,
  request,
}) => {
  const thread = await request.post('/sandbox/thread', { data: { count: 25 } });
  const { parent, post } = await thread.json();
  await page.goto(`/activity/${post}`);
  await see(page, 'COMMENT_ANSWER_BUTTON').first().click();
  await expect(see(page, FIELD)).toBeFocused();
  await expect(see(page, FIELD)).toHaveValue(/^@\S+ $/);
  await see(page, FIELD).pressSequentially('Patience');
  await page.goBack();
  await see(page, 'DRAFT_FORM_SAVE').click();
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();

  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'FEED').first()).toBeVisible();
  await page.goto(`/activity/${post}/${parent}`);
  await expect(see(page, FIELD)).toHaveValue(/Patience$/);
  await page.getByText('Post', { exact: true }).click();
  await expect(see(page, FIELD)).toHaveValue('');
  const written = see(page, TEXT).filter({ hasText: 'Patience' });
  await expect(written).toBeInViewport();

  const query = `{ getComments(parent: ${parent}) { results { id } } }`;
  const { data } = await (await request.post('/', { data: { query } })).json();
  // Answers are numbered from 1 and the results from 0, so index 14 is "Answer 15 of 25.". Answer
  // 12 must be out of view, which shows that the page has scrolled to the linked answer.
  await page.goto(`/activity/${post}/${parent}/${data.getComments.results[14].id}`);
  await expect(page.getByText('Answer 15 of 25.')).toBeInViewport();
  await expect(page.getByText('Answer 12 of 25.')).not.toBeInViewport();
  await page.goto(`/activity/${post}/nothing`);
  await expect(page.getByText('This Comment is not available')).toBeVisible();
});

test('a link to another thread keeps the draft in this one; deleting a comment closes its thread', async ({
  page,
  request,
}) => {
  const addThread = async () =>
    (await request.post('/sandbox/thread', { data: { count: 30 } })).json();
  const [{ parent, post }, other] = [await addThread(), await addThread()];
  const query = `{ getComments(parent: ${other.parent}) { results { id } } }`;
  const { data } = await (await request.post('/', { data: { query } })).json();
  // Combines the post of this thread with the parent of the other one, so the link leads out of
  // the open thread. Place 19 gives "Answer 20 of 30.". It needs a loaded page, since the origin
  // of about:blank is the text "null".
  const getLink = (place: number) =>
    `${new URL(page.url()).origin}/activity/${post}/${other.parent}/${data.getComments.results[place].id}`;
  const write = async (text: string) => {
    await see(page, FIELD).fill(text);
    await page.getByRole('button', { name: 'Post', exact: true }).click();
    // Waiting for the empty field keeps the text that is filled in next from being cleared along
    // with this one.
    await expect(see(page, FIELD)).toHaveValue('');
  };
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'FEED').first()).toBeVisible();
  await page.goto(`/activity/${post}/${parent}`);
  await write(getLink(19));
  await see(page, FIELD).fill('Half an answer');
  await see(page, 'TEXT_URL_BUTTON').click();
  await expect(see(page, TEXT).filter({ hasText: 'Answer 20 of 30.' })).toBeInViewport();
  // This link is posted in the thread that it points to. A single step back afterwards must reach
  // the first thread with its draft, so following the link may not add another screen.
  await write(getLink(3));
  await see(page, 'TEXT_URL_BUTTON').click();
  await expect(see(page, TEXT).filter({ hasText: 'Answer 4 of 30.' })).toBeInViewport();
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expect(see(page, FIELD)).toHaveValue('Half an answer');

  await page.goto(`/activity/${post}`);
  await write('Mine');
  const mine = see(page, TEXT).filter({ hasText: 'Mine' });
  await see(page, 'COMMENT_ANSWER_BUTTON').last().click();
  await see(page, FIELD).fill('');
  await see(page, 'POST_COMMENT_THREEDOTS_BUTTON').click();
  await see(page, 'COMMENT_CONTROLS_DELETE').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();
  await expect(mine).toHaveCount(0);
});

test('a post opens at the pressed comment, and scrolls to a comment that the member writes', async ({
  page,
  request,
}) => {
  const { codes } = await (await request.post('/sandbox/posts', { data: { count: 1 } })).json();
  const addComment = (answers: number) =>
    request.post('/sandbox/thread', { data: { count: answers, post: codes[0] } });
  await addComment(1);
  await page.goto('/login');
  await signIn(page, 'private@example.com');
  await page.getByTestId('FEED').click();
  await page.getByTestId('ACTIVITY_TAB_RECENT').click();
  const feed = page.getByRole('tabpanel', { name: 'Recent' });
  const pressed = feed.getByText('What do you all think?').first();
  await expect(pressed).toBeVisible();
  // These 24 comments and the next one, which has two answers, are added after the feed was
  // loaded. With the first one, the post then has 26.
  for (const _ of Array(24)) await addComment(1);
  await addComment(2);
  // While this answer is held back, the post has to open and take a new comment without it.
  // Releasing it later lets the comment with two answers appear while the member's own one is in
  // view.
  const answerLate = await holdBack(page, 'query getActivity(');
  await pressed.click();
  const post = see(page, 'POST_DETAILS_SCREEN');
  const text = post.getByTestId('POST_DESCRIPTION');
  await expect(post.getByTestId(TEXT).first()).toBeInViewport();
  await expect(text).not.toBeInViewport();

  const write = async (comment: string) => {
    await see(page, FIELD).fill(comment);
    await page.getByRole('button', { name: 'Post', exact: true }).click();
    const written = post.getByTestId(TEXT).filter({ hasText: comment });
    await expect(written).toBeInViewport({ ratio: 1 });
    return written;
  };
  const mine = await write('Mine');
  // Puts the latest comment above the others.
  answerLate();
  await expect(post.getByText('2 answers')).toBeAttached();
  // Long enough for the list to scroll.
  await page.waitForTimeout(500);
  await expect(mine).toBeInViewport({ ratio: 1 });

  // The wheel acts on what is under the pointer, so the pointer goes over the post first. From the
  // top, the next comment must make the list scroll down again.
  await post.hover();
  await page.mouse.wheel(0, -10_000);
  await expect(text).toBeInViewport();
  await write('Another');
});

test('a post can be scrolled immediately after it was opened', async ({ page, request }) => {
  const { codes } = await (await request.post('/sandbox/posts', { data: { count: 1 } })).json();
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  await page.getByTestId('ACTIVITY_TAB_RECENT').click();
  const feed = page.getByRole('tabpanel', { name: 'Recent' });
  const opened = feed.getByTestId('POST_DESCRIPTION').first();
  await expect(opened).toBeVisible();
  for (const _ of Array(10)) {
    await request.post('/sandbox/thread', { data: { count: 1, post: codes[0] } });
  }
  const { x = 0, y = 0 } = (await opened.boundingBox()) ?? {};
  const touch = await createTouch(page);
  await touch('touchStart', [x + 150, y + 5]);
  await touch('touchEnd');
  const text = see(page, 'POST_DETAILS_SCREEN').getByTestId('POST_DESCRIPTION');
  await text.waitFor();
  // The second touch begins as soon as the text is visible, at the place of the first. Fifteen
  // moves of 10 pixels drag it up by 150.
  await touch('touchStart', [x + 150, y + 5]);
  for (let way = 10; way <= 150; way += 10) await touch('touchMove', [x + 150, y + 5 - way]);
  await touch('touchEnd');
  // A missing box gives undefined, which fails the comparison too, so the check is repeated until
  // the text is there and above 60 pixels.
  await expect(async () => expect((await text.boundingBox())?.y).toBeLessThan(60)).toPass();
});

test('a late answer to deleting a post doesn’t close another screen', async ({ page }) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'FEED').first()).toBeVisible();
  await page.goto('/notifications');
  const notices = see(page, 'NOTIFICATION_SCREEN');
  await notices.getByText('reacted on your post').last().click();
  await see(page, 'POST_DETAILS_SCREEN').waitFor();
  await page.getByRole('button', { name: 'Options' }).first().click();
  await see(page, 'ACTIVITY_CONTROLS_DELETE').click();
  // Set up before the confirmation, as is the wait for the response, so that neither can miss the
  // request.
  const release = await holdBack(page, 'deleteActivity');
  const deleted = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('deleteActivity')),
  );
  await page.getByRole('button', { name: 'Yes' }).click();
  // The first step back closes the menu, the second the post.
  await page.goBack();
  await page.goBack();
  await notices.getByText('posted about').first().click();
  await expect(see(page, 'POST_DETAILS_SCREEN').getByText('Emerging markets')).toBeVisible();
  release();
  await (await deleted).finished();
  // If the late answer had closed the open post, this step would leave the notifications instead
  // of returning to them.
  await page.goBack();
  await expect(notices).toBeVisible();
});

test('deleting a comment on its post closes the thread under it, but not the post', async ({
  page,
  request,
}) => {
  const { codes } = await (await request.post('/sandbox/posts', { data: { count: 1 } })).json();
  const [code] = codes;
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(see(page, 'FEED').first()).toBeVisible();
  await page.goto(`/activity/${code}`);
  await see(page, FIELD).fill('Mine');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(see(page, FIELD)).toHaveValue('');

  const query = `{ getComments(activity: "${code}") { results { id } } }`;
  const { data } = await (await request.post('/', { data: { query } })).json();
  await page.goto(`/activity/${code}/${data.getComments.results[0].id}`);
  // The last link of the header opens the post on top of the thread, so the comment is deleted
  // while its thread lies underneath.
  await see(page, 'COMMENT_THREAD_HEADER').getByRole('link').last().click();
  const post = see(page, 'POST_DETAILS_SCREEN');
  await post.getByTestId('POST_COMMENT_THREEDOTS_BUTTON').click();
  await see(page, 'COMMENT_CONTROLS_DELETE').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(post.getByTestId(TEXT)).toHaveCount(0);
  // One step must reach the feed. A thread left under the post would show up here.
  await page.goBack();
  await expect(see(page, 'ACTIVITY_TAB_RECENT')).toBeVisible();
});
