import { keyValueStorage } from '@korvane/platform';
import { act, renderHook } from '@testing-library/react';
import { keepEdit } from '../store/drafts-slice';
import { connectSandbox, signIn, store, Providers as wrapper } from '../testing/application';
import { findKeptEdit, useKeptEdit } from './use-kept-edit';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const show = (state: DocumentVisibilityState) =>
  act(async () => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  });

const edit = (text: string) =>
  renderHook(
    (typed) =>
      useKeptEdit({ key: 'profile', isUnsaved: typed !== '', getChanges: () => ({ typed }) }),
    { initialProps: text, wrapper },
  );

test('an edit is stored while the application is in the background, and only then', async () => {
  await signIn('demo@example.com');
  const { rerender, unmount } = edit('First');
  // Android stops timers in the background.
  jest.useFakeTimers();
  await show('hidden');
  expect(findKeptEdit('profile')).toEqual({ typed: 'First' });
  expect(await keyValueStorage.getItem('persist:root')).toContain('First');
  jest.useRealTimers();
  await show('visible');
  expect(findKeptEdit('profile')).toBeUndefined();

  // It is saved in the background.
  await show('hidden');
  rerender('');
  expect(findKeptEdit('profile')).toBeUndefined();
  await show('visible');
  unmount();
});

test('what was kept before the screen could restore it survives a look into another application', async () => {
  await signIn('demo@example.com');
  const { id: accountId = 0 } = store.getState().auth.user ?? {};
  const { unmount } = edit('');
  act(() => void store.dispatch(keepEdit({ accountId, key: 'profile', changes: { typed: 'A' } })));
  await show('hidden');
  await show('visible');
  expect(findKeptEdit('profile')).toEqual({ typed: 'A' });
  unmount();
  expect(findKeptEdit('profile')).toBeUndefined();
});
