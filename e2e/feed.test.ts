/*
 * Tests how the feed behaves when it is scrolled, left and continued. Posts created beforehand
 * make it long enough to scroll and to need a further page. The position is compared through the
 * box of one element before and after a visit to another screen.
 */
import { expect, expectTab, see, signIn, test } from './sandbox.ts';

test('the feed keeps its scroll position while a hashtag or post is open, and can return to the top', async ({
  page,
  request,
}) => {
  await request.post('/sandbox/posts', { data: { count: 60 } });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  await page.getByTestId('ACTIVITY_TAB_RECENT').click();
  const feed = page.getByRole('tabpanel', { name: 'Recent' });
  const posts = feed.getByTestId('postItem');
  await expect(posts.first()).toBeVisible();

  await posts.first().hover();
  // Thirty turns of 300 pixels scroll by up to 9,000, so the first post leaves the view.
  for (let step = 0; step < 30; step += 1) await page.mouse.wheel(0, 300);
  const hashtag = feed.getByText(/^#\w+$/).and(page.locator(':visible'));
  await expect(posts.first()).not.toBeInViewport();
  const shown = hashtag.first();
  await shown.scrollIntoViewIfNeeded();
  const name = await shown.innerText();
  // Measured after the element was scrolled into view, since that can move the feed. An equal box
  // after going back means an unchanged scroll position.
  const place = await shown.boundingBox();
  await shown.click();
  await expect(see(page, 'HASHTAG_SCREEN').getByRole('heading', { name })).toBeVisible();
  await expect(see(page, 'HASHTAG_SCREEN').getByTestId('postItem').first()).toContainText(name);

  await page.goBack();
  await expect.poll(() => shown.boundingBox()).toEqual(place);
  // Presses a corner of the surrounding text, because the middle could hit the hashtag and open
  // its screen again.
  await shown.locator('xpath=ancestor::*[@data-testid="POST_DESCRIPTION"]').click({
    position: { x: 2, y: 2 },
  });
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();
  await page.goBack();
  await expect.poll(() => shown.boundingBox()).toEqual(place);

  await page.getByTestId('FEED').click();
  await expect(posts.first()).toBeInViewport();
  await expectTab(page, 'ACTIVITY_TAB_RECENT');
});

test('after a failure, the next page of the feed is only requested when the user tries again', async ({
  nextAnswers,
  page,
  request,
}) => {
  await request.post('/sandbox/posts', { data: { count: 20 } });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  const posts = page.getByRole('tabpanel', { name: 'Trending' }).getByTestId('postItem');
  await posts.first().hover();
  // Arranged once the first posts are there, so the single failure meets the request for the next
  // page.
  await nextAnswers({ operation: 'getActivityFeed', kind: 'error', times: 1 });
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(retry).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [50] });
  // Another request would succeed and remove the button.
  await page.waitForTimeout(1000);
  // The last post is looked up anew each time. Here it still ends the first page, and after the
  // retry it is one further down, out of view.
  await expect(posts.last()).toBeInViewport();
  await retry.click();
  await expect(posts.last()).not.toBeInViewport();
});

test('going back from a post returns the focus to the button that has opened it', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId('FEED').click();
  const comment = page.getByTestId('postItem').getByTestId('ACTIVITY_COMMENT_CTA').nth(1);
  // The browser shows the focus only after a key was pressed.
  await page.keyboard.press('Tab');
  await comment.focus();
  await page.keyboard.press('Enter');
  await expect(see(page, 'POST_DETAILS_SCREEN')).toBeVisible();
  await page.goBack();
  await expect(comment).toBeFocused();
});
