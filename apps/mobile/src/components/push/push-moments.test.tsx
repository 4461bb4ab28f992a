import { type PushPermission, pushMessaging } from '@korvane/platform';
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '../../store';
import { services } from '../../store/services';
import { TRACKING_INITIAL_STATE } from '../../store/tracking-slice';
import { PushReminder } from './push-reminder';
import { useShowSocialPushReminder } from './use-show-push-reminder';
import { useShowSessionPushReminder } from './use-show-session-push-reminder';

let mockIsOldAndroid = false;
jest.mock('../../../../../ui-kit/native/src/platform-flags', () => ({
  get IS_BELOW_32_ANDROID() {
    return mockIsOldAndroid;
  },
}));

/** Simulates a start of the application, and records which dialog asks for the permission. */
const visit = async (opens: number, permission: PushPermission) => {
  const asked: string[] = [];
  Object.assign(pushMessaging, {
    isSupported: true,
    getPermission: async () => permission,
    async requestPermission() {
      asked.push('system');
      return permission;
    },
  });
  const tracking = { ...TRACKING_INITIAL_STATE, opens };
  const store = configureStore({ reducer: rootReducer, preloadedState: { tracking } });
  services.store = store as never;
  const reminder = new PushReminder();
  reminder.setup(store as never);
  jest.spyOn(PushReminder, 'instance').mockReturnValue(reminder);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(
    () => {
      useShowSessionPushReminder();
      return useShowSocialPushReminder();
    },
    { wrapper },
  );
  return {
    asked,
    wait: () => act(() => jest.advanceTimersByTimeAsync(1000)),
    comment() {
      result.current();
      if (reminder.config) asked.push('invitation');
    },
  };
};

beforeEach(() => jest.useFakeTimers());

test.each([
  [4, 'denied', false, []],
  [5, 'denied', false, ['system']],
  [6, 'denied', false, ['invitation']],
  [5, 'blocked', false, []],
  [6, 'granted', false, []],
  [6, 'denied', true, []],
] as const)(
  'at start %d, with permission %s, on an old Android (%s): %j',
  async (opens, permission, isOld, expected) => {
    mockIsOldAndroid = isOld;
    const { asked, comment, wait } = await visit(opens, permission);
    await wait();
    comment();
    expect(asked).toEqual(expected);
  },
);

test('after an invitation in the first second, the system doesn’t ask as well', async () => {
  mockIsOldAndroid = false;
  const { asked, comment, wait } = await visit(5, 'denied');
  comment();
  await wait();
  expect(asked).toEqual(['invitation']);
});
