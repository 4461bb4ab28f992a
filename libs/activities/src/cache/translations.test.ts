/*
 * Loads posts with their last comments, edits one translated post and one translated comment, and
 * then looks for translations in the cache again. The edits use the same mutations as the app.
 */
import { gql } from '@korvane/query';
import { UPDATE_ACTIVITY, UPDATE_COMMENT } from '..';
import { connectDiscussion, enterDiscussion } from '../testing/discussion';

connectDiscussion();

interface Text {
  translated: object | null;
}
interface Posts {
  list: { results: (Text & { code: string; last_comments: (Text & { id: number })[] })[] };
}

const POSTS = gql`
  query {
    list: getActivities(limit: 100) {
      results {
        code
        translated(languages: ["en"]) {
          source_lang
        }
        last_comments {
          id
          translated(languages: ["en"]) {
            source_lang
          }
        }
      }
    }
  }
`;

const isTranslated = ({ translated }: Text) => translated !== null;

test('a changed post or comment is no longer shown with its former translation', async () => {
  const { queryClient } = await enterDiscussion('moderator@example.com');
  await queryClient.query(POSTS, { fetchPolicy: 'network-only' });
  // Reads only from the cache, so the second call sees what the mutations left there, without a
  // new request.
  const findTranslated = () => {
    const posts = queryClient.readQuery<Posts, object>({ query: POSTS })?.list.results ?? [];
    const comments = posts.flatMap(({ last_comments }) => last_comments);
    return { post: posts.find(isTranslated), comment: comments.find(isTranslated) };
  };
  const { comment, post } = findTranslated();
  const [id = 0, code = ''] = [comment?.id, post?.code];
  const description_delta = { ops: [{ insert: 'New\n' }] };
  await queryClient.mutate(UPDATE_ACTIVITY, {
    variables: { code, payload: { description_delta } },
  });
  // This mutation doesn't select `translated`, so its answer can't replace the old translation;
  // the cache has to drop it.
  await queryClient.mutate(UPDATE_COMMENT, { variables: { id, payload: { message: 'New' } } });
  const left = findTranslated();
  // Other posts may still be translated, so the check is that the first one found is a different
  // one.
  expect(left.post?.code).not.toBe(code);
  expect(left.comment?.id).not.toBe(id);
});
