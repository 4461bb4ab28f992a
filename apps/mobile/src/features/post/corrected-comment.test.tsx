import { GET_COMMENTS } from '@korvane/activities';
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

const component = makeScreen(
  withCommentForm(({ code }: CommentFormParams) => {
    const edit = useEditCommentAction();
    const correct = async () => {
      const comment = await readComment(code);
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

test('the mention of an answer stays a mention after an edit, and typed markup stays plain text', async () => {
  await signIn('demo@example.com');
  const { codes } = JSON.parse(await (await control('posts', { count: 1 })).text());
  const [code] = codes;
  const initialForm = { message: '@[henrik.lund](henrik.lund) ' };
  const screens = [{ name: 'POST', component, initialParams: { code, initialForm } }];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const getField = () => screen.getByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
  const send = async (value: string) => {
    fireEvent.change(getField(), { target: { value } });
    fireEvent.click(screen.getByText('Post'));
    await waitFor(() => expect(getField().value).toBe(''));
    return (await readComment(code))?.message;
  };
  const typed = '$[AAPL:BTC](AAPL:BTC)';
  expect(await send(`@henrik.lund ${typed}`)).toBe(`<profile:henrik.lund> ${typed}`);

  fireEvent.click(screen.getByText('Correct'));
  await waitFor(() => expect(getField().value).toBe(`@henrik.lund ${typed}`));
  expect(await send(`@henrik.lund ${typed}!`)).toBe(`<profile:henrik.lund> ${typed}!`);
});
