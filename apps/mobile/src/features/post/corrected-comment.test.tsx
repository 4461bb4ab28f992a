import { GET_COMMENTS } from '@korvane/activities';
import { gql } from '@korvane/query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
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
  render(<Screens screens={screens} />, { wrapper: Providers });
  const getField = () => screen.getByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
  const send = async (value: string) => {
    fireEvent.change(getField(), { target: { value } });
    fireEvent.click(screen.getByText('Post'));
    await waitFor(() => expect(getField().value).toBe(''));
    return (await readComment(code))?.message;
  };
  return { code, getField, send };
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
  const { code, getField, send } = await setUp();
  await send('Old');
  shown = await readComment(code);
  const change = gql(
    'mutation ($id: Int!) { updateComment(id: $id, payload: { message: "New" }) { id } }',
  );
  await queryClient.mutate(change, { fetchPolicy: 'no-cache', variables: { id: shown?.id } });
  fireEvent.click(screen.getByText('Correct'));
  await waitFor(() => expect(getField().value).toBe('New'));
});
