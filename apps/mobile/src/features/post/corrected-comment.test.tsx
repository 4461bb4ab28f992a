import { CREATE_COMMENT, GET_COMMENTS } from '@korvane/activities';
import { gql } from '@korvane/query';
import { Toast } from '@korvane/utils';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { makeScreen } from '../../navigation/make-screen';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { CommentForm } from './comment-form/CommentForm';
import { type CommentFormParams, withCommentForm } from './comment-form/with-comment-form';
import { useEditCommentAction } from './use-edit-comment-action';

connectSandbox();
beforeAll(() => initConfirmation());
afterEach(() => {
  shown = undefined;
});

const readComment = async (activity: string) => {
  const { data } = await queryClient.query(GET_COMMENTS, {
    fetchPolicy: 'no-cache',
    variables: { activity, languages: [] },
  });
  return data?.comments?.results?.[0];
};

/** What the page shows, if that isn't the newest comment. */
let shown: Awaited<ReturnType<typeof readComment>>;

const component = makeScreen(
  withCommentForm(({ code }: CommentFormParams) => {
    const edit = useEditCommentAction();
    const correct = async () => {
      const comment = shown ?? (await readComment(code));
      if (comment) edit(comment);
    };
    return (
      <>
        <Text onPress={correct}>Correct</Text>
        <CommentForm activity={code} />
      </>
    );
  }),
);

const setUp = async (message?: string) => {
  await signIn('demo@example.com');
  const { codes } = JSON.parse(await (await control('posts', { count: 1 })).text());
  const [code] = codes;
  const screens = [
    { name: 'POST', component, initialParams: { code, initialForm: message && { message } } },
  ];
  const open = () => render(<Screens screens={screens} />, { wrapper: Providers });
  let page = open();
  const getField = () => screen.getByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
  const type = (value: string) => fireEvent.change(getField(), { target: { value } });
  const post = () => fireEvent.click(screen.getByText('Post'));
  const readSent = async () => {
    await waitFor(() => expect(getField().value).toBe(''));
    return (await readComment(code))?.message;
  };
  const send = (value: string) => {
    type(value);
    post();
    return readSent();
  };
  const correct = async (text: string) => {
    fireEvent.click(screen.getByText('Correct'));
    await waitFor(() => expect(getField().value).toBe(text));
  };
  const reopen = () => {
    page.unmount();
    page = open();
  };
  return { code, correct, getField, post, readSent, reopen, send, type };
};

/** Changes the comment as a moderator or another device does. */
const changeElsewhere = async (code: string, message: string) => {
  const change = gql(
    'mutation ($id: Int!, $message: String!) { updateComment(id: $id, payload: { message: $message }) { id } }',
  );
  const variables = { id: (await readComment(code))?.id, message };
  await queryClient.mutate(change, { fetchPolicy: 'no-cache', variables });
};

test('the mention of an answer stays a mention after an edit, and typed markup stays plain text', async () => {
  const { getField, send } = await setUp('@[henrik.lund](henrik.lund) ');
  const typed = '$[AAPL:BTC](AAPL:BTC)';
  expect(await send(`@henrik.lund ${typed}`)).toBe(`<profile:henrik.lund> ${typed}`);

  fireEvent.click(screen.getByText('Correct'));
  await waitFor(() => expect(getField().value).toBe(`@henrik.lund ${typed}`));
  expect(await send(`@henrik.lund ${typed}!`)).toBe(`<profile:henrik.lund> ${typed}!`);
});

test('an edit begins with the text that another device has changed meanwhile', async () => {
  const { code, correct, send } = await setUp();
  await send('Old');
  shown = await readComment(code);
  await changeElsewhere(code, 'New');
  await correct('New');
});

test.each([
  ['an edit', false],
  ['an edit that was left and continued', true],
])('%s asks before it replaces a text of others, but not one of its own', async (_, isLeft) => {
  const { code, correct, post, readSent, reopen, send, type } = await setUp();
  const leave = async (text: string) => {
    if (!isLeft) return;
    reopen();
    await correct(text);
  };
  await send('Old');
  await correct('Old');
  await control('answers', { operation: 'updateComment', kind: 'network', done: true, times: 1 });
  type('Stored');
  post();
  await waitFor(() => expect(screen.queryByText('Post')).toBeNull());
  await screen.findByText('Post');
  await leave('Stored');
  expect(await send('Stored twice')).toBe('Stored twice');

  await correct('Stored twice');
  type('Mine');
  await changeElsewhere(code, 'New');
  await leave('Mine');
  post();
  const replace = await screen.findByText('Replace');
  expect((await readComment(code))?.message).toBe('New');
  fireEvent.click(replace);
  expect(await readSent()).toBe('Mine');
});

test('an edit without a change leaves the newer text', async () => {
  const { code, correct, post, readSent, send, type } = await setUp();
  await send('Old');
  await correct('Old');
  type('Mine');
  type('Old');
  await changeElsewhere(code, 'New');
  post();
  expect(await readSent()).toBe('New');
});

test('an edit of an answer that was deleted meanwhile says so, and asks nothing', async () => {
  const { code, correct, post, send, type } = await setUp('@[henrik.lund](henrik.lund) ');
  await send('@henrik.lund Old');
  await correct('@henrik.lund Old');
  type('@henrik.lund Mine');
  const id = (await readComment(code))?.id;
  // An answer keeps the place of the deleted comment.
  const payload = { activity: code, message: 'Answer', parent: id };
  await queryClient.mutate(CREATE_COMMENT, { variables: { payload } });
  const remove = gql('mutation ($id: Int!) { deleteComment(id: $id) }');
  await queryClient.mutate(remove, { fetchPolicy: 'no-cache', variables: { id } });
  const tell = jest.spyOn(Toast, 'error');
  post();
  await waitFor(() =>
    expect(tell).toHaveBeenCalledWith({ text: expect.stringContaining('deleted') }),
  );
});
