import { pushMessaging } from '@korvane/platform';
import { renderHook } from '@testing-library/react';
import { countReceivedMessages, useAppBadgeSync } from './app-badge';

jest.mock('../../../../../libs/platform/src/device', () => ({
  ...jest.requireActual('../../../../../libs/platform/src/device'),
  IS_IOS: true,
}));

test.each([
  ['granted', [1, 2, -1]],
  ['limited', [1, 2, -1]],
  ['blocked', []],
] as const)(
  'with permission %s, the icon shows the number of new messages',
  async (permission, expected) => {
    const numbers: number[] = [];
    let receive = async () => {};
    Object.assign(pushMessaging, {
      getPermission: async () => permission,
      getBadge: async () => numbers.at(-1) ?? 0,
      setBadge: async (count: number) => void numbers.push(count),
      async onReceivedInBackground(react: typeof receive) {
        receive = react;
      },
    });
    countReceivedMessages();
    await receive();
    await receive();
    renderHook(() => useAppBadgeSync());
    await new Promise((resolve) => setTimeout(resolve));
    expect(numbers).toEqual(expected);
  },
);
