/*
 * Lets a moderator change posts, comments and a bio that belong to other members, and checks the
 * result on the page, in the author's notifications or through the API. The tests in the loop
 * share one scenario in which the author's corrections arrive between the moderator's steps.
 * `EDITED` supplies what differs between the three kinds of text: where it is shown, how the API
 * reads and writes it, and how its editor is opened and saved.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectTab, PASSWORD, see, signIn, test } from './sandbox.ts';

/** A post with three pictures. */
const POST = '/activity/716711d294';

test('a moderator edits a post and removes a picture from it', async ({ page, nextAnswers }) => {
  await page.goto('/');
  await signIn(page, 'moderator@example.com');
  await expectTab(page, 'FEED');
  await page.goto(POST);
  const pictures = page.getByTestId('ACTIVITY_ATTACHMENT').filter({ visible: true });
  await expect(pictures).toHaveCount(3);
  await page.getByRole('button', { name: 'Options' }).filter({ visible: true }).first().click();
  await see(page, 'ACTIVITY_CONTROLS_EDIT').click();

  const text = page.frameLocator('iframe').getByRole('textbox');
  await text.press('ControlOrMeta+Home');
  await text.pressSequentially('Freundlich: ');
  // Behind a hashtag.
  await text.press('ControlOrMeta+End');
  await text.pressSequentially(', bitte.');
  await page.getByTestId('ACTIVITY_ATTACHMENT_CLOSE_CTA').first().click();
  await expect(pictures).toHaveCount(2);
  // Only the first attempt is refused, so the second click on the same button reaches the API.
  await nextAnswers({
    operation: 'updateActivityByModerator',
    kind: 'error',
    times: 1,
    status: 400,
  });
  const send = page.getByRole('button', { name: 'Edit post' });
  await send.click();
  // After a refusal, the changes can be sent again.
  await expect(send).toBeEnabled();
  await send.click();
  await expect(send).toHaveCount(0);

  // Loading the post again shows what was stored, not what the editor has left on the screen.
  await page.goto(POST);
  await expect(pictures).toHaveCount(2);
  await expect(see(page, 'POST_DESCRIPTION')).toHaveText(/^Freundlich: .* #börse, bitte\.$/);
});

test('a moderator edits a comment, and its author receives a notification', async ({
  baseURL,
  browser,
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'moderator@example.com');
  await expectTab(page, 'FEED');
  await page.goto('/activity/7ad78a6097');
  await see(page, 'POST_COMMENT_THREEDOTS_BUTTON').first().click();
  await see(page, 'COMMENT_CONTROLS_EDIT').click();
  await page.getByRole('textbox').filter({ visible: true }).last().fill('Diversified.');
  await page.getByRole('button', { name: 'Edit comment' }).click();
  await expect(see(page, 'POST_DETAILS_SCREEN').getByText('Diversified.')).toBeVisible();

  // `browser.newPage` creates a separate context with its own storage, so the author's session
  // doesn't replace the moderator's.
  const author = await browser.newPage({ baseURL });
  await author.goto('/login');
  await signIn(author, 'new@example.com');
  await expectTab(author, 'FEED');
  await author.goto('/notifications');
  await expect(author.getByText('sofia.marino has edited your comment')).toBeVisible();
  await author.close();
});

/**
 * `stored` and `change` are single GraphQL fields without the operation around them. The test adds
 * that, together with the alias `answer`.
 */
interface Edited {
  address: string;
  /** The text as the API has it. */
  stored: string;
  /**
   * The text is put between quotes in the query as it is, so it must not contain quotes or
   * backslashes.
   */
  change: (text: string) => string;
  /** Opens the editor. */
  open: (page: Page) => Promise<Locator>;
  /**
   * Name of the button that saves. The test also takes its disappearance as the sign that the
   * editor has closed.
   */
  save: string;
}

const editPost = async (page: Page) => {
  await page.getByRole('button', { name: 'Options' }).filter({ visible: true }).first().click();
  await see(page, 'ACTIVITY_CONTROLS_EDIT').click();
  return page.frameLocator('iframe').getByRole('textbox');
};

/** A post with one comment, and the bio of their author. */
const EDITED: Record<string, (code: string, comment: number) => Edited> = {
  post: (code) => ({
    address: `/activity/${code}`,
    stored: `getActivity(code: "${code}") { text: description }`,
    // The doubled backslash leaves `\n` in the query, which GraphQL reads as the line break that
    // ends the delta.
    change: (text) =>
      `updateActivity(code: "${code}", payload: { description_delta: { ops: [{ insert: "${text}\\n" }] } }) { id }`,
    open: editPost,
    save: 'Edit post',
  }),
  comment: (code, id) => ({
    address: `/activity/${code}`,
    stored: `getComment(id: ${id}) { text: message }`,
    change: (text) => `updateComment(id: ${id}, payload: { message: "${text}" }) { id }`,
    async open(page) {
      await see(page, 'POST_COMMENT_THREEDOTS_BUTTON').first().click();
      await see(page, 'COMMENT_CONTROLS_EDIT').click();
      return page.getByRole('textbox').filter({ visible: true }).last();
    },
    save: 'Edit comment',
  }),
  // Needs neither code nor id, because the bio belongs to the account and not to the new post.
  bio: () => ({
    address: '/u/clara.brandt',
    stored: 'getProfile(username: "clara.brandt") { text: description }',
    change: (text) =>
      `updateProfile(username: "clara.brandt", payload: { description: "${text}" }) { id }`,
    async open(page) {
      await page.getByRole('button', { name: 'Bio: Options' }).click();
      await page.getByRole('menuitem', { name: 'Edit Bio' }).click();
      return page.getByRole('textbox').filter({ visible: true }).last();
    },
    save: 'Edit Bio',
  }),
};

for (const [kind, describe] of Object.entries(EDITED)) {
  test(`a moderator doesn't undo what the author of a ${kind} has corrected`, async ({
    page,
    request,
  }) => {
    let headers = {};
    // Reads `headers` at the time of the call: the first request, which gets the token, goes out
    // without one, and the later ones carry it. Each query has to call its result `answer`.
    const ask = async (query: string) => {
      const response = await request.post('/', { headers, data: { query } });
      return (await response.json()).data.answer;
    };
    const { token } = await ask(
      `{ answer: getToken(payload: { email: "demo@example.com", password: "${PASSWORD}" }) { token } }`,
    );
    headers = { authorization: `Token ${token}` };
    const text = '{ ops: [{ insert: "Hello\\n" }] }';
    const { code } = await ask(
      `mutation { answer: createActivity(payload: { activity_type: "OPINION", description_delta: ${text} }) { code } }`,
    );
    const { id } = await ask(
      `mutation { answer: createComment(payload: { activity: "${code}", message: "Hello" }) { id } }`,
    );
    // The post and its comment are created for every kind, also for the bio, which ignores them.
    const { address, change, open, save, stored } = describe(code, id);
    const correct = (to: string) => ask(`mutation { answer: ${change(to)} }`);
    const read = async () => (await ask(`{ answer: ${stored} }`)).text;

    await correct('I bought at 100 euros');
    await page.goto('/');
    await signIn(page, 'moderator@example.com');
    await expectTab(page, 'FEED');
    await page.goto(address);
    await expect(page.getByText('at 100 euros').filter({ visible: true })).toBeVisible();
    // The moderator's page still shows 100 euros at this point. The editor has to open with 80, so
    // it can't simply take over the text on the screen.
    await correct('I bought at 80 euros: www.example.com');
    const field = await open(page);
    const expectText = async (expected: string) => {
      // The editor of a post is an editable element in a frame and has text, while the other two
      // are form fields with a value.
      if (kind === 'post') await expect(field).toHaveText(expected);
      else await expect(field).toHaveValue(expected);
    };
    await expectText('I bought at 80 euros: www.example.com');

    // Saved without a change, the text isn't sent. Its address doesn't become a link either.
    await correct('I bought at 81 euros');
    const button = page.getByRole('button', { name: save });
    // The editor still contains 80 euros while 81 is stored. If saving sent the unchanged text, it
    // would undo the correction.
    await button.click();
    await expect(button).toHaveCount(0);
    expect(await read()).toBe('I bought at 81 euros');

    // The returned locator isn't needed, because `field` looks up its element anew on each use and
    // finds the reopened editor.
    await open(page);
    await expectText('I bought at 81 euros');
    await field.press('ControlOrMeta+End');
    await field.pressSequentially('!');
    // The author's correction comes after the moderator's change but before saving. The editor
    // holds "81 euros!" while the API has 82, and neither may silently win.
    await correct('I bought at 82 euros');
    await button.click();
    await expect(page.getByRole('dialog', { name: /Replace/ })).toBeVisible();
    // Until the moderator confirms, the author's text has to stay in place.
    expect(await read()).toBe('I bought at 82 euros');
    await see(page, 'COMMON_BUTTONS_BOTTOM_SHEET_ACTION_BUTTON').click();
    await expect(button).toHaveCount(0);
    // After the confirmation, the moderator's whole text replaces the author's, so 82 is gone.
    expect(await read()).toBe('I bought at 81 euros!');
  });
}

test('with a link and a hashtag, a moderator also removes what belongs to them', async ({
  page,
  request,
}) => {
  await page.goto('/');
  await signIn(page, 'moderator@example.com');
  await expectTab(page, 'FEED');
  await page.goto('/activity/dc4cc082b9');
  const preview = see(page, 'POST_PREVIEW_LINK_BUTTON');
  await expect(preview).toBeVisible();
  const text = await editPost(page);
  await expect(text).toHaveText(/dividend-calendar/);
  // Typing over the selection removes the link and the hashtag together with the rest of the text.
  await text.press('ControlOrMeta+A');
  await text.pressSequentially('Which page do you use?');
  const button = page.getByRole('button', { name: 'Edit post' });
  await button.click();
  await expect(button).toHaveCount(0);
  await expect(preview).toHaveCount(0);
  // The API is asked as well, because tags could remain stored even if the new text no longer
  // shows a hashtag.
  const query = '{ getActivity(code: "dc4cc082b9") { description tags { name } } }';
  const answer = await request.post('/', { data: { query } });
  expect((await answer.json()).data.getActivity).toEqual({
    description: 'Which page do you use?',
    tags: [],
  });
});
