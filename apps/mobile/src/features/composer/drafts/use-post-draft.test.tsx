import { ClientAuth } from '@korvane/auth';
import { act, renderHook } from '@testing-library/react';
import type { ComposerParams } from '../../../components/composer/open-composer';
import { clearPost, markPublished, setPost } from '../../../store/drafts-slice';
import { connectSandbox, Providers, signIn, store } from '../../../testing/application';
import { defaultPost, type PostForm, type PostInstrument } from '../post-form';
import { usePostDraft } from './use-post-draft';

connectSandbox();
beforeEach(() => signIn('demo@example.com'));

const description_delta = { ops: [{ insert: 'Mine\n' }] };
const open = (params: ComposerParams = {}) =>
  renderHook(() => usePostDraft(params), { wrapper: Providers }).result;
const write = (draft: ReturnType<typeof open>, text: string) =>
  act(() => draft.current.handleChange({ description_delta: { ops: [{ insert: `${text}\n` }] } }));
const readDrafts = () =>
  store.getState().drafts.posts.map(({ post }) => post.description_delta.ops[0]?.insert.trim());

test('text written after the session has ended still belongs to its author', () => {
  const accountId = store.getState().auth.user?.id;
  const draft = open();
  act(() => ClientAuth.logout());
  act(() => draft.current.handleChange({ description_delta }));
  expect(store.getState().drafts.posts).toMatchObject([{ accountId }]);
  act(() => draft.current.discard());
});

test('a preview that arrives late leaves the text that was typed meanwhile', () => {
  const draft = open();
  const { handleChange } = draft.current;
  write(draft, 'Typed');
  act(() => handleChange({ preview_urls: ['https://example.com'] }));
  expect(draft.current.post.preview_urls).toHaveLength(1);
  expect(readDrafts()).toEqual(['Typed']);
  act(() => draft.current.discard());
});

test('a share that was refused can be discarded', () => {
  const reposted = { code: 'abc' } as PostForm['reposted'];
  const accountId = store.getState().auth.user?.id;
  store.dispatch(
    setPost({ id: 'a', accountId, post: { ...defaultPost, description_delta, reposted } }),
  );
  const draft = open();
  expect(draft.current.isUnsent).toBe(true);
  act(() => draft.current.discard());
  expect(open().current.post.reposted).toBeNull();
});

test('two windows that continue the same draft keep both texts', async () => {
  write(open(), 'Begun');
  const [first, second] = [open(), open()];
  write(first, 'Begun here');
  write(first, 'Begun here, and written on');
  write(second, 'Begun there');
  expect(readDrafts()).toEqual(['Begun here, and written on', 'Begun there']);

  act(() => second.current.discard());
  const third = open();
  await act(() => third.current.send(third.current.post.description_delta, []));
  write(first, 'After it was sent');
  expect(readDrafts()).toEqual(['Begun here, and written on', 'After it was sent']);
  act(() => store.dispatch(clearPost(store.getState().drafts.posts[0]?.id ?? '')));
  act(() => first.current.discard());
});

test('a draft that two windows send isn’t published again', async () => {
  write(open(), 'Once');
  const [first, second] = [open(), open()];
  const text = first.current.post.description_delta;
  await act(() => first.current.send(text, []));
  const [{ id = '' } = {}] = store.getState().drafts.posts;
  act(() => store.dispatch(markPublished({ id, code: 'abc' })));
  await act(() => second.current.send(text, []));
  expect(store.getState().drafts.posts).toMatchObject([{ id, sent: { code: 'abc' } }]);
  act(() => store.dispatch(clearPost(id)));
});

test('the text that a post about an instrument starts with doesn’t count as written', () => {
  write(open(), 'Older');
  const nvidia = { symbol: 'US67066G1040', ticker: 'NVDA' } as PostInstrument;
  const draft = open({ preSelected: { securities: [nvidia] } });
  expect(draft.current.isUnsent).toBe(false);
  write(draft, '$NVDA rises');
  expect(draft.current.isUnsent).toBe(true);
  expect(readDrafts()).toEqual(['Older', '$NVDA rises']);
  act(() => draft.current.discard());
  const older = open();
  expect(older.current.isUnsent).toBe(true);
  act(() => older.current.discard());
});

const PUBLISHED: [what: string, params: ComposerParams][] = [
  ['an edit', { activity: { code: 'abc', description_delta } as ComposerParams['activity'] }],
  ['a share', { preSelected: { reposted: { code: 'abc' } as PostForm['reposted'] } }],
];

test.each(PUBLISHED)(
  '%s that was changed asks before it is left, but is never stored as a draft',
  (_, params) => {
    const draft = open(params);
    expect(draft.current).toMatchObject({ isDraft: false, isUnsent: false });
    write(draft, 'Changed');
    expect(draft.current.isUnsent).toBe(true);
    expect(readDrafts()).toEqual([]);
  },
);

test.each(PUBLISHED)(
  '%s comes back after the session has ended, but only for its author',
  async (_, params) => {
    const openScreen = () => renderHook(() => usePostDraft(params), { wrapper: Providers });
    const { result, unmount } = openScreen();
    write(result, 'Changed');
    act(() => ClientAuth.logout());
    unmount();

    await signIn('new@example.com');
    const other = openScreen();
    expect(other.result.current.isUnsent).toBe(false);
    other.unmount();

    await signIn('demo@example.com');
    const restored = openScreen();
    expect(restored.result.current.isUnsent).toBe(true);
    expect(restored.result.current.post.description_delta.ops).toEqual([{ insert: 'Changed\n' }]);
    restored.unmount();
    expect(openScreen().result.current.isUnsent).toBe(false);
  },
);

test('an edit that comes back keeps the pictures that the post has got since, and none that it has lost', async () => {
  const openWith = (...ids: number[]) => {
    const activity = { code: 'abc', description_delta, media: ids.map((id) => ({ id })) };
    const params = { activity: activity as ComposerParams['activity'] };
    return renderHook(() => usePostDraft(params), { wrapper: Providers });
  };
  const { result, unmount } = openWith(1, 2, 3);
  const [, ...left] = result.current.post.attachments;
  act(() => result.current.handleChange({ attachments: left }));
  act(() => ClientAuth.logout());
  unmount();

  await signIn('demo@example.com');
  const restored = openWith(1, 2, 4).result.current.post.attachments;
  expect(restored.map(({ id }) => id)).toEqual([2, 4]);
});
