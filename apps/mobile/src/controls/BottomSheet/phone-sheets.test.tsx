import { act, render, screen } from '@testing-library/react';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { createPortal } from 'react-dom';
import { AccessibilityInfo, Text } from 'react-native';
import { Providers as wrapper } from '../../testing/application';
import { Sheet } from './Sheet.native';
import { SheetHost } from './SheetHost.native';
import { UnderSheets } from './UnderSheets.native';

/** Like the library, draws an open sheet outside of the screen that it belongs to. */
const MockSheet = ({ children, ref }: { children: ReactNode; ref: Ref<object> }) => {
  const [isShown, show] = useState(false);
  useImperativeHandle(ref, () => ({ present: () => show(true), dismiss: () => show(false) }));
  return isShown && createPortal(children, document.body);
};
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: (props: Parameters<typeof MockSheet>[0]) => <MockSheet {...props} />,
  BottomSheetModalProvider: ({ children }: { children: ReactNode }) => children,
}));

const announce = jest.fn();
Object.assign(AccessibilityInfo, { announceForAccessibilityWithOptions: announce });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What a screen reader finds after the sheets have moved. */
const read = () => {
  act(() => jest.advanceTimersByTime(1000));
  return screen.queryAllByRole('button').map(({ textContent }) => textContent);
};

test('a phone only reads the topmost sheet, and the page as soon as no sheet is open', () => {
  const draw = (...open: string[]) => (
    <SheetHost>
      <UnderSheets>
        <Text role="button">Page</Text>
        {open.length > 0 &&
          ['Menu', 'Question'].map((name) => (
            <Sheet key={name} label={name} open={open.includes(name)}>
              <Text role="button">{name}</Text>
            </Sheet>
          ))}
      </UnderSheets>
    </SheetHost>
  );
  const { rerender } = render(draw('None'), { wrapper });
  expect(read()).toEqual(['Page']);
  rerender(draw('Menu'));
  expect(read()).toEqual(['Menu']);
  rerender(draw('Menu', 'Question'));
  expect(read()).toEqual(['Question']);
  rerender(draw('Menu'));
  expect(read()).toEqual(['Menu']);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Menu', 'Question']);

  // The screen is removed together with its open sheet.
  rerender(draw());
  expect(read()).toEqual(['Page']);
});
