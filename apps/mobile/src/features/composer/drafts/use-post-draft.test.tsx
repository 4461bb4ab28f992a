import { ClientAuth } from '@korvane/auth';
import { act, renderHook } from '@testing-library/react';
import { setPost } from '../../../store/drafts-slice';
import { connectSandbox, Providers, signIn, store } from '../../../testing/application';
import { defaultPost, type PostForm } from '../post-form';
import { usePostDraft } from './use-post-draft';

connectSandbox();
beforeEach(() => signIn('demo@example.com'));

const description_delta = { ops: [{ insert: 'Mine\n' }] };
const open = () => renderHook(() => usePostDraft({}), { wrapper: Providers }).result;

test('what is written while a session ends stays its author’s', () => {
  const accountId = store.getState().auth.user?.id;
  const draft = open();
  act(() => ClientAuth.logout());
  act(() => draft.current.handleChange({ description_delta }));
  expect(store.getState().drafts.posts).toMatchObject([{ accountId }]);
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
