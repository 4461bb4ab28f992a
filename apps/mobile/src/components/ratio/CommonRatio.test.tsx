import { act, fireEvent, render, screen } from '@testing-library/react';
import { Providers } from '../../testing/application';
import { CommonRatio } from './CommonRatio';

const setUp = (covered: boolean) => {
  const calls: string[] = [];
  render(
    <CommonRatio
      covered={covered}
      name="Stocks"
      onLongPress={() => calls.push('held')}
      onLongPressRelease={() => calls.push('released')}
      onPress={() => calls.push('pressed')}
      ratio={0.25}
      testID="row"
    />,
    { wrapper: Providers },
  );
  const row = screen.getByTestId('row');
  const press = (milliseconds: number) => {
    fireEvent.mouseDown(row, { button: 0 });
    act(() => jest.advanceTimersByTime(milliseconds));
    fireEvent.mouseUp(row, { button: 0 });
    fireEvent.click(row);
    act(() => jest.advanceTimersByTime(500));
  };
  return { calls, press, row };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('releasing a long press ends it, and a short press doesn’t start one', () => {
  const { calls, press, row } = setUp(false);
  expect(row.textContent).toBe('Stocks25%');
  press(50);
  fireEvent.keyDown(row, { key: 'Enter' });
  fireEvent.keyUp(row, { key: 'Enter' });
  expect(calls).toEqual(['pressed', 'pressed']);
  press(400);
  expect(calls.slice(2)).toEqual(['held', 'released']);
});

test('a covered ratio is hidden and can’t be pressed', () => {
  const { calls, press, row } = setUp(true);
  press(50);
  press(400);
  expect([row.textContent, calls]).toEqual(['Stocks', []]);
});
