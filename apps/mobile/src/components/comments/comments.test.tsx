/*
 * Checks the overlay for blocked members against the sandbox, from writing a comment to revealing
 * it. One member posts the comment, then the reader who blocked that member signs in and opens the
 * list.
 */
import { CREATE_COMMENT, GET_COMMENTS } from '@korvane/activities';
import { useQuery } from '@korvane/query';
import { fireEvent, render, screen } from '@testing-library/react';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { CommentContainer } from './CommentContainer';

connectSandbox();

const Comments = ({ route }: { route?: { params?: { activity: string } } }) => {
  // Without a route, the spread adds nothing and only `languages` is sent.
  const { data } = useQuery(GET_COMMENTS, {
    fetchPolicy: 'cache-and-network',
    variables: { ...route?.params, languages: [] },
  });
  return data?.comments?.results?.map(
    (comment) => comment && <CommentContainer comment={comment} key={comment.id} />,
  );
};

test('a comment of a blocked member is hidden until the reader wants to see it', async () => {
  const { codes } = JSON.parse(await (await control('posts', { count: 1 })).text());
  const [activity] = codes;
  await signIn('blocked@example.com');
  const variables = { payload: { activity, message: 'Buy everything' } };
  await queryClient.mutate(CREATE_COMMENT, { variables });

  await signIn('demo@example.com');
  const screens = [{ name: 'POST', component: Comments, initialParams: { activity } }];
  render(<Screens screens={screens} />, { wrapper: Providers });
  await screen.findByText('This comment is from a user who was blocked by you');
  // This check must come after the wait for the overlay. Before the comments have loaded, the text
  // would be missing anyway and the check would prove nothing.
  expect(screen.queryAllByText('Buy everything')).toEqual([]);
  fireEvent.click(screen.getByText('View'));
  await screen.findAllByText('Buy everything');
});
