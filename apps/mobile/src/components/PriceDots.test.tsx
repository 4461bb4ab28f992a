import { LIGHT_UI_KIT_PALETTE } from '@korvane/ui-kit';
import { act, render } from '@testing-library/react';
import { PriceDots } from './PriceDots';

/** A colour as the browser returns it. */
const write = (color: string) => Object.assign(document.createElement('i').style, { color }).color;
const gain = write(LIGHT_UI_KIT_PALETTE.positivePerformance);
const loss = write(LIGHT_UI_KIT_PALETTE.negativePerformance);

test('the dot lights up for a second after each price change', () => {
  jest.useFakeTimers();
  const { container, rerender } = render(<PriceDots value={0} />);
  const show = (value: number, wait: number) => {
    rerender(<PriceDots value={value} />);
    act(() => jest.advanceTimersByTime(wait));
    const { opacity, backgroundColor } = getComputedStyle(container.firstElementChild as Element);
    return [opacity, backgroundColor];
  };
  expect(show(100, 0)[0]).toBe('0');
  expect(show(101, 900)).toEqual(['1', gain]);
  expect(show(100, 900)).toEqual(['1', loss]);
  expect(show(100, 200)).toEqual(['0', loss]);
  jest.useRealTimers();
});
