import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useJsHeaderPadding } from './JsHeader';

jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  IS_ANDROID: true,
}));

test.each([
  ['without', 0],
  ['with', 24],
])(
  "a header leaves room for Android's status bar once if the safe area is measured %s it",
  (_, top) => {
    StatusBar.currentHeight = 24;
    const insets = { top, bottom: 0, left: 0, right: 0 };
    const wrapper = ({ children }: { children: ReactNode }) => (
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    );
    expect(renderHook(useJsHeaderPadding, { wrapper }).result.current.paddingTop).toBe(24);
  },
);
