import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  Auth,
  AuthProvider,
  createSimpleAuthStrategy,
  useBaseAuthPermission,
  useIsLoggedIn,
} from '.';

test('announces every change of the session after it has happened', () => {
  const auth = new Auth();
  const heard: boolean[] = [];
  auth.on('state-changed', (isLoggedIn) => heard.push(isLoggedIn));
  auth.saveToken('lost');
  auth.init(createSimpleAuthStrategy('restored'));
  auth.logout();
  auth.saveToken('');
  auth.saveToken('new');
  expect(heard).toEqual([false, true, false, false, true]);
});

test('runs an action while the user is signed in, and otherwise the fallback', () => {
  const auth = new Auth(createSimpleAuthStrategy());
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AuthProvider value={auth}>{children}</AuthProvider>
  );
  const [action, fallback] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(
    () => ({ isLoggedIn: useIsLoggedIn(), guarded: useBaseAuthPermission(action, fallback) }),
    { wrapper },
  );
  const { guarded } = result.current;
  guarded('like', 7);
  expect([action.mock.calls, fallback.mock.calls]).toEqual([[], [[]]]);

  act(() => auth.saveToken('t'));
  expect(result.current.isLoggedIn).toBe(true);
  guarded('like', 7);
  expect(action).toHaveBeenCalledWith('like', 7);
  rerender();
  expect(result.current.guarded).toBe(guarded);
});
