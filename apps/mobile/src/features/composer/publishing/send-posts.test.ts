import { GET_ACTIVITY, GET_ACTIVITY_FEED } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import { ActivityAccess } from '@korvane/gql';
import { otherWindows } from '@korvane/platform';
import { gql } from '@korvane/query';
import { Toast } from '@korvane/utils';
import { waitFor } from '@testing-library/react';
import {
  clearPost,
  type PostDraft,
  sentPostSelector,
  setPost,
  unsentPostSelector,
} from '../../../store/drafts-slice';
import { services } from '../../../store/services';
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

const { PRIVATE, PUBLIC } = ActivityAccess;
const MAX_CHARACTERS = 'Maximum number of characters reached.';
const CORRECTION = '{ description_delta: { ops: [{ insert: "Corrected\\n" }] } }';

connectSandbox();
beforeEach(() => signIn('demo@example.com'));

const createDraft = (
  id: string,
  text: string,
  fields: Partial<PostDraft> = {},
  pictures = 0,
): PostDraft => ({
  id,
  accountId: store.getState().auth.user?.id,
  post: {
    ...defaultPost,
    description_delta: { ops: [{ insert: `${text}\n` }] },
    attachments: Array.from({ length: pictures }, (_, index) => ({
      id: index + 1,
      file: `blob:${index + 1}`,
    })) as PostForm['attachments'],
  },
  ...fields,
});

/** Lets pictures be read, which jsdom can't. Returns how to undo it. */
const providePictures = () => {
  const ask = globalThis.fetch;
  // Jsdom can send a text in place of a buffer.
  const picture = { ok: true, arrayBuffer: async () => 'GIF89a' } as never;
  globalThis.fetch = async (address, options) =>
    String(address).startsWith('blob:') ? picture : ask(address, options);
  return () => {
    globalThis.fetch = ask;
  };
};

/** Goes on with what the device has stored, as after a reload. */
const reload = async () => {
  await services.persistor.save();
  const { drafts } = JSON.parse(localStorage.getItem('persist:root') ?? '{}');
  for (const draft of JSON.parse(drafts).posts) store.dispatch(setPost(draft));
};

const readPosts = async () => {
  const { data } = await queryClient.query(GET_ACTIVITY_FEED, {
    variables: { languages: ['en'], limit: 4, ordering: 'recent' },
    fetchPolicy: 'network-only',
  });
  return data?.feed?.results?.flatMap((post) => post ?? []) ?? [];
};
const readFeed = async () => (await readPosts()).map(({ description }) => description);

test("a post isn't published twice after a lost answer, and another draft stays", async () => {
  const restoreKeys = leaveOutKeys();
  await control('clock', { now: new Date(Date.now() - 3_600_000).toISOString() });
  const later = createDraft('b', 'Still being written');
  store.dispatch(setPost(createDraft('a', 'Only once', { sent: { hashtags: [] } })));
  store.dispatch(setPost(later));
  await control('answers', { operation: 'createActivity', kind: 'network', done: true, times: 1 });

  const delay = jest.fn();
  await sendPosts(queryClient, delay);
  expect(delay).toHaveBeenCalledTimes(1);
  expect(store.getState().drafts.posts).toHaveLength(2);
  await control('clock', { now: null });
  await sendPosts(queryClient);
  expect(store.getState().drafts.posts).toEqual([later]);
  expect((await readFeed())?.filter((text) => text === 'Only once')).toHaveLength(1);
  restoreKeys();
});

test('a post isn’t taken for an earlier one, or for another kind, with the same text', async () => {
  const codes: string[] = JSON.parse(await (await control('posts', { count: 2 })).text()).codes;
  const [one, other] = codes.map((code) => ({
    activity_type: 'SHARED',
    reposted: { code } as PostForm['reposted'],
  }));
  const send = async (id: string, fields: Partial<PostForm> = {}) => {
    const draft = createDraft(id, 'Good morning', { sent: { hashtags: [] } });
    store.dispatch(setPost({ ...draft, post: { ...draft.post, ...fields } }));
    await sendPosts(queryClient);
  };
  await control('clock', { now: new Date(Date.now() - 3_600_000).toISOString() });
  await send('g');
  await control('clock', { now: null });
  await send('h', one);
  await send('i', { activity_type: 'OPINION' });
  for (const [id, fields] of [['j'], ['k', other]] as const) {
    await control('answers', { operation: 'createActivity', kind: 'network' });
    await send(id, fields);
    await sendPosts(queryClient);
  }
  expect(await readFeed()).toEqual(Array(4).fill('Good morning'));
});

test.each<[failure: string, earlier: ActivityAccess, answer: object, stored: number]>([
  ['its answer is lost', PUBLIC, { kind: 'network', done: true }, 2],
  ['its request is lost', PUBLIC, { kind: 'network' }, 2],
  ['its request is lost', PRIVATE, { kind: 'network' }, 2],
  ['the API fails after it has stored it', PRIVATE, { kind: 'error', done: true }, 2],
  ['the API fails', PUBLIC, { kind: 'error' }, 1],
  ['the API fails', PRIVATE, { kind: 'error' }, 1],
])('if %s, a private post isn’t taken for an equal %s one from before', async (...row) => {
  const [, earlier, answer, stored] = row;
  const restoreKeys = leaveOutKeys();
  const send = async (id: string, access_type: ActivityAccess) => {
    const draft = createDraft(id, 'Bought more', { sent: { hashtags: [] } });
    store.dispatch(setPost({ ...draft, post: { ...draft.post, access_type } }));
    await sendPosts(queryClient);
  };
  await send('s', earlier);
  await control('answers', { operation: 'createActivity', ...answer });
  await send('t', PRIVATE);
  await reload();
  await sendPosts(queryClient);
  restoreKeys();
  const posts = (await readPosts()).filter(({ description }) => description === 'Bought more');
  expect(posts.map(({ access_type }) => access_type)).toEqual([PRIVATE, earlier].slice(-stored));
  // What wasn't published is a draft again.
  expect(unsentPostSelector(store.getState())?.id === 't').toBe(stored === 1);
  store.dispatch(clearPost('t'));
});

test('a post waits while the API can’t tell which equal ones exist', async () => {
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  store.dispatch(setPost(createDraft('u', 'Patience', { sent: { hashtags: [] } })));
  await control('answers', { operation: 'getActivities', kind: 'error', status: 400 });
  const delay = jest.fn();
  await sendPosts(queryClient, delay);
  expect([delay, error].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await sendPosts(queryClient);
  expect(await readFeed()).toContain('Patience');
});

test.each([
  ['arrived', true, true, false],
  ['never arrived', false, true, false],
  ['arrived while the connection was lost', true, false, false],
  ['arrived before the API was overloaded', true, true, true],
])('after a lost answer, a picture that %s is added exactly once', async (...row) => {
  const [, done, isOnline, isOverloaded] = row;
  const sending = jest.spyOn(XMLHttpRequest.prototype, 'send');
  const restorePictures = providePictures();
  const restoreKeys = leaveOutKeys();
  store.dispatch(setPost(createDraft('p', 'Two pictures', { sent: { hashtags: [] } }, 2)));
  await control('answers', { operation: 'createMediaActivity', kind: 'network', done });
  if (isOverloaded) await control('answers', { operation: 'getActivity', kind: 'error' });
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  await sendPosts(queryClient);
  connection.mockRestore();
  await sendPosts(queryClient);
  const { code } = store.getState().helpers.progressCreationState;
  const variables = { code, languages: [] };
  const { data } = await queryClient.query(GET_ACTIVITY, { fetchPolicy: 'no-cache', variables });
  expect(data?.activity?.media).toHaveLength(2);
  expect(sending).toHaveBeenCalledTimes(2);
  sending.mockRestore();
  restoreKeys();
  restorePictures();
});

test('if one picture is refused, and then the connection breaks, the others are added once', async () => {
  const restoreKeys = leaveOutKeys();
  const restorePictures = providePictures();
  store.dispatch(setPost(createDraft('r', 'Three pictures', { sent: { hashtags: [] } }, 3)));
  // The first picture is tried four times, and the connection breaks at the third one.
  await control('answers', {
    operation: 'createMediaActivity',
    kind: 'error',
    status: 400,
    times: 4,
  });
  const ask = globalThis.fetch;
  let count = 0;
  globalThis.fetch = async (address, options) => {
    if (String(options?.body).includes('createMediaActivity(')) count += 1;
    if (count === 6) throw new TypeError('Failed to fetch');
    return ask(address, options);
  };
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockImplementation(() => count !== 6);
  await sendPosts(queryClient);
  count += 1;
  await sendPosts(queryClient);
  const [post] = await readPosts();
  expect(new Set(post?.media?.map(({ thumbnail }) => thumbnail?.big?.url)).size).toBe(3);
  globalThis.fetch = ask;
  connection.mockRestore();
  restorePictures();
  restoreKeys();
});

test.each([
  ['its answer is lost, and the next look-up fails', 'network', 'getActivities'],
  ['its answer is lost, and its pictures can’t be looked up', 'network', 'getActivity'],
  ['the API fails after it has stored it', 'error', undefined],
])('a published post isn’t reported as failed if %s', async (...row) => {
  const [, kind, lookUp] = row;
  const restoreKeys = leaveOutKeys();
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  store.dispatch(setPost(createDraft('n', 'For all', { sent: { hashtags: [] } })));
  await control('answers', { operation: 'createActivity', kind, done: true });
  await sendPosts(queryClient);
  if (lookUp) await control('answers', { operation: lookUp, kind: 'error' });
  await sendPosts(queryClient);
  await sendPosts(queryClient);
  expect(error).not.toHaveBeenCalled();
  expect(store.getState().drafts.posts.map(({ id }) => id)).not.toContain('n');
  expect((await readFeed())?.filter((text) => text === 'For all')).toHaveLength(1);
  restoreKeys();
});

test.each([
  ['corrected', `updateActivity(code: $code, payload: ${CORRECTION}) { code }`, [1]],
  ['deleted', 'deleteActivity(code: $code)', []],
])('a post that was %s while its picture was waiting isn’t published again', async (...row) => {
  const [, change, pictures] = row;
  const restoreKeys = leaveOutKeys();
  const restorePictures = providePictures();
  const before = await readPosts();
  store.dispatch(setPost(createDraft('q', 'Look', { sent: { hashtags: [] } }, 1)));
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await control('answers', { operation: 'createFileUpload', kind: 'network' });
  await sendPosts(queryClient);
  connection.mockRestore();
  const [post] = await readPosts();
  expect(post).toMatchObject({ description: 'Look', media: [] });
  await queryClient.mutate(gql(`mutation ($code: String!) { ${change} }`), {
    variables: { code: post?.code },
  });
  await sendPosts(queryClient);
  const added = (await readPosts()).filter(({ code }) => !before.some((old) => old.code === code));
  expect(added.map(({ media }) => media?.length)).toEqual(pictures);
  expect(sentPostSelector(store.getState())).toBeUndefined();
  restorePictures();
  restoreKeys();
});

test('an unexpected error doesn’t keep posts from being sent later', async () => {
  jest.spyOn(otherWindows, 'alone').mockRejectedValueOnce(new Error('The lock was refused.'));
  store.dispatch(setPost(createDraft('f', 'At last', { sent: { hashtags: [] } })));
  await sendPosts(queryClient).catch(() => {});
  await sendPosts(queryClient);
  expect(await readFeed()).toContain('At last');
});

test.each<[refusal: string, body: object | undefined, shown: string | undefined]>([
  ['without a reason', undefined, undefined],
  ['with a code', { description_delta: ['max_length_error'] }, MAX_CHARACTERS],
  ['in a sentence', { description_delta: 'At most 50 words.' }, 'At most 50 words.'],
])('a post that is refused %s shows an error, and becomes a draft again', async (...row) => {
  const [, body, text] = row;
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  const written = createDraft('c', 'Not today', { sent: { hashtags: [] } });
  store.dispatch(setPost(written));
  const refusal = { operation: 'createActivity', kind: 'error', status: 400, times: 1 };
  await control('answers', { ...refusal, body });

  await sendPosts(queryClient);
  expect(error.mock.calls).toEqual([[{ text }]]);
  expect(unsentPostSelector(store.getState())?.post).toEqual(written.post);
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

test('posts are sent although a question about a former member’s post was left open', async () => {
  const reposted = { code: 'deleted' } as PostForm['reposted'];
  const draft = createDraft('l', 'Left behind', { sent: { hashtags: [] } });
  store.dispatch(setPost({ ...draft, post: { ...draft.post, reposted } }));
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400, times: 1 });
  await control('answers', { operation: 'getActivity', kind: 'silence' });
  const asking = jest.spyOn(queryClient, 'query');
  const sending = sendPosts(queryClient);
  await waitFor(() => expect(asking).toHaveBeenCalledWith(GET_ACTIVITY, expect.anything()), {
    timeout: 4000,
  });
  asking.mockRestore();
  ClientAuth.logout();
  await sending;

  await signIn('friend@example.com');
  store.dispatch(setPost(createDraft('m', 'My turn', { sent: { hashtags: [] } })));
  await sendPosts(queryClient);
  expect(await readFeed()).toContain('My turn');
  store.dispatch(clearPost('l'));
});

test('a refused share keeps its text, and also its post unless that was deleted', async () => {
  const error = jest.fn();
  Toast.use({ error, success() {}, byType() {} });
  const draft = createDraft('e', 'So true', { sent: { hashtags: [] } });
  draft.post.access_type = ActivityAccess.PRIVATE;
  const reposted = { code: 'deleted' } as PostForm['reposted'];
  const post = { ...draft.post, activity_type: 'SHARED', reposted };
  store.dispatch(setPost({ ...draft, post }));
  // Some APIs report this as an invalid field.
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400, times: 1 });

  await sendPosts(queryClient);
  expect(error).toHaveBeenLastCalledWith({ text: 'Shared content no longer available' });
  expect(unsentPostSelector(store.getState())?.post).toEqual(draft.post);

  store.dispatch(setPost({ ...draft, post }));
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400, times: 1 });
  await control('answers', { operation: 'getActivity', kind: 'network' });
  await sendPosts(queryClient);
  expect(error).toHaveBeenLastCalledWith({ text: undefined });
  expect(unsentPostSelector(store.getState())?.post).toEqual(post);
  store.dispatch(clearPost('e'));
});
