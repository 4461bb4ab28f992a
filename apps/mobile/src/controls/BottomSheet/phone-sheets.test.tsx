import { act, render, screen } from '@testing-library/react';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { AccessibilityInfo, Text, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Providers } from '../../testing/application';
import { Sheet } from './Sheet.native';
import { SheetHost } from './SheetHost.native';
import { UnderSheets } from './UnderSheets.native';

type MockProps = { children: ReactElement<ViewProps>; ref: Ref<object> };

/** What the last closed sheet shows while it slides out. */
let lastDrawn: MockProps['children'] | undefined;

/**
 * Like the library, draws an open sheet outside of the screen that it belongs to, ignores `dismiss`
 * until the sheet has arrived, and doesn't open one that slides out.
 */
const MockSheet = ({ children, ref }: MockProps) => {
  const [isShown, show] = useState(false);
  const hasArrived = useRef(false);
  const isLeaving = useRef(false);
  const drawn = useRef(children);
  useEffect(() => {
    drawn.current = children;
  }, [children]);
  useImperativeHandle(ref, () => ({
    present() {
      show(!isLeaving.current);
      setTimeout(() => {
        hasArrived.current = true;
      }, 300);
    },
    dismiss() {
      lastDrawn = drawn.current;
      isLeaving.current = hasArrived.current;
      show(!hasArrived.current);
    },
  }));
  return isShown && createPortal(children, document.body);
};
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: (props: MockProps) => <MockSheet {...props} />,
  BottomSheetModalProvider: ({ children }: { children: ReactNode }) => children,
}));

const announce = jest.fn();
Object.assign(AccessibilityInfo, { announceForAccessibilityWithOptions: announce });

const INSETS = { top: 0, bottom: 0, left: 0, right: 0 };
const wrapper = ({ children }: { children: ReactNode }) => (
  <Providers>
    <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>
  </Providers>
);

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

test.each([100, 1000])('a sheet closed after %p ms disappears, and opens again at once', (time) => {
  const draw = (open: boolean) => (
    <SheetHost>
      <Sheet label="Menu" open={open}>
        <Text>Menu</Text>
      </Sheet>
    </SheetHost>
  );
  const { rerender } = render(draw(true), { wrapper });
  act(() => jest.advanceTimersByTime(time));
  rerender(draw(false));
  expect(screen.queryByText('Menu')).toBeNull();
  expect(lastDrawn?.props.pointerEvents).toBe('none');
  rerender(draw(true));
  expect(screen.queryByText('Menu')).not.toBeNull();
});
