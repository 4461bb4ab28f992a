/*
 * Renders the hook with low-power mode switched on and off, and expects animations only while it
 * is off.
 */
import { isInLowPowerMode } from '@korvane/platform';
import { renderHook } from '@testing-library/react';
import { Providers } from '../../../testing/application';
import { useChartTransition } from './use-chart-transition';

jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  isInLowPowerMode: jest.fn(),
}));

test.each([
  [false, true],
  [true, false],
])('with low-power mode %s, charts are animated: %s', (isOn, isMoving) => {
  // Set before rendering, because the hook reads the mode while it renders and then keeps the
  // result.
  jest.mocked(isInLowPowerMode).mockReturnValue(isOn);
  const { result } = renderHook(() => useChartTransition({ line: 'M0 0L1 1' }), {
    wrapper: Providers,
  });
  expect(result.current.isAnimationEnabled).toBe(isMoving);
});
