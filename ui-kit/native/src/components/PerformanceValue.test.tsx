/*
 * Checks that a figure without a sign gets a label with one for screen readers, and that a figure
 * with its own sign gets no label.
 */
import { render, screen } from '@testing-library/react';
import { PerformanceValue } from './PerformanceValue';

const FIGURE = '3.21 %';

// The expected minus is U+2212, not the hyphen of a keyboard, so the component has to write the
// same character.
test.each([
  ['a gain', {}, '+3.21 %'],
  ['a loss', { isPositive: false }, '−3.21 %'],
  ['a loss that is only marked by its colour', { isPositive: false, withIcon: false }, '−3.21 %'],
])('%s is read out with its sign', (_, look, spoken) => {
  render(<PerformanceValue {...look}>{FIGURE}</PerformanceValue>);
  expect(screen.getByRole('img').getAttribute('aria-label')).toBe(spoken);
});

test('a sign in the text is not read twice', () => {
  const signed = `+${FIGURE}`;
  render(<PerformanceValue>{signed}</PerformanceValue>);
  expect(screen.getByText(signed).getAttribute('aria-label')).toBeNull();
});
