import { GET_ACTIVITY_FEED } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import { Toast } from '@korvane/utils';
import {
  clearPost,
  type PostDraft,
  setPost,
  unsentPostSelector,
} from '../../../store/drafts-slice';
import {
  connectSandbox,
  control,
  leaveOutKeys,
  queryClient,
  signIn,
  store,
} from '../../../testing/application';
import { defaultPost, type PostForm } from '../post-form';
import { sendPosts } from './send-posts';

connectSandbox();
beforeEach(() => signIn('demo@example.com'));

const createDraft = (id: string, text: string, fields: Partial<PostDraft> = {}): PostDraft => ({
  id,
  accountId: store.getState().auth.user?.id,
  post: { ...defaultPost, description_delta: { ops: [{ insert: `${text}\n` }] } },
  ...fields,
});

const readFeed = async () => {
  const { data } = await queryClient.query(GET_ACTIVITY_FEED, {
    variables: { languages: ['en'], limit: 4, ordering: 'recent' },
    fetchPolicy: 'network-only',
  });
  return data?.feed?.results?.map((post) => post?.description);
};

test("a post isn't published twice after a lost answer, and another draft stays", async () => {
  const restoreKeys = leaveOutKeys();
  const later = createDraft('b', 'Still being written');
  store.dispatch(setPost(createDraft('a', 'Only once', { sent: { hashtags: [] } })));
  store.dispatch(setPost(later));
  await control('answers', { operation: 'createActivity', kind: 'network', done: true, times: 1 });

  const delay = jest.fn();
  await sendPosts(queryClient, delay);
  expect(delay).toHaveBeenCalledTimes(1);
  expect(store.getState().drafts.posts).toHaveLength(2);
  await sendPosts(queryClient);
  expect(store.getState().drafts.posts).toEqual([later]);
  expect((await readFeed())?.filter((text) => text === 'Only once')).toHaveLength(1);
  restoreKeys();
});

test('a refused post shows an error, and becomes a draft again', async () => {
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  store.dispatch(setPost(createDraft('c', 'Not today', { sent: { hashtags: [] } })));
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400, times: 1 });

  await sendPosts(queryClient);
  expect(error).toHaveBeenCalledTimes(1);
  expect(unsentPostSelector(store.getState())?.post.description_delta).toEqual({
    ops: [{ insert: 'Not today\n' }],
  });
  expect(await readFeed()).not.toContain('Not today');
});

test('a post whose author signs out is published only after they have signed in again', async () => {
  const dashboard = { uuid: 'aggregated', name: 'All', covered: true, link: '' };
  const draft = createDraft('d', 'Only mine', { sent: { hashtags: [] } });
  const post = { ...draft.post, activity_type: 'PORTFOLIO_FEEDBACK', dashboard };
  store.dispatch(setPost({ ...draft, post }));
  await control('answers', {
    operation: 'shareAggregatedDashboard',
    kind: 'delay',
    ms: 500,
    times: 1,
  });
  const sending = sendPosts(queryClient);
  ClientAuth.logout();
  await signIn('friend@example.com');
  await sending;
  expect(store.getState().helpers.progressCreationState.progress).toBe(0);
  expect(await readFeed()).not.toContain('Only mine');

  await signIn('demo@example.com');
  await sendPosts(queryClient);
  expect(await readFeed()).toContain('Only mine');
});

test('a share of a deleted post shows an error, and keeps its text', async () => {
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  const draft = createDraft('e', 'So true', { sent: { hashtags: [] } });
  const reposted = { code: 'deleted' } as PostForm['reposted'];
  store.dispatch(setPost({ ...draft, post: { ...draft.post, activity_type: 'SHARED', reposted } }));
  // Some APIs report this as an invalid field.
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400, times: 1 });

  await sendPosts(queryClient);
  expect(error).toHaveBeenCalledWith({ text: 'Shared content no longer available' });
  const { post } = unsentPostSelector(store.getState()) ?? {};
  expect(post).toEqual(draft.post);
  store.dispatch(clearPost('e'));
});
