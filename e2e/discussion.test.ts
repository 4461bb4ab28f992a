import { expect, see, signIn, test } from './sandbox.ts';

const FIELD = 'POST_COMMENT_TEXT_INPUT';
const TEXT = 'POST_COMMENT_TEXT';

test('an answer is begun on a post, kept for another day and sent; a link leads to one answer', async ({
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
  await page.goto(`/activity/${post}/${parent}/${data.getComments.results[14].id}`);
  await expect(page.getByText('Answer 15 of 25.')).toBeInViewport();
  await expect(page.getByText('Answer 12 of 25.')).not.toBeInViewport();
});
