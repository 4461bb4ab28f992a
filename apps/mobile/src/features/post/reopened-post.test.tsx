import { gql } from '@korvane/query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { follow } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { PostDetailsScreen } from './PostDetailsScreen';

connectSandbox();

const email = 'demo@example.com';
const NEWEST = gql`{
  posts: getActivities(profile: "clara.brandt", limit: 1) { results { code count_top_comments } }
}`;
type Answer = { posts: { results: [{ code: string; count_top_comments: number }] } };

test('a link to the open post shows all new comments, and keeps the one that is being typed', async () => {
  await signIn(email);
  const { data } = await queryClient.query<Answer, object>(NEWEST);
  const { code = '', count_top_comments: count = 0 } = data?.posts.results[0] ?? {};
  const screens = [{ name: 'POST', component: PostDetailsScreen, initialParams: { code } }];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const seeComments = (expected: number) =>
    waitFor(() =>
      expect(screen.queryAllByTestId(TEST_IDS.POST.COMMENT_TEXT)).toHaveLength(expected),
    );
  await seeComments(count);
  const field = await screen.findByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
  fireEvent.change(field, { target: { value: 'I see' } });

  await control('community', { count: 4, deed: 'Comment on my newest post', email });
  act(() => follow(['POST', { code }] as never));
  await seeComments(count + 4);
  expect(field.value).toBe('I see');
});
