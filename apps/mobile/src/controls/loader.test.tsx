/*
 * Checks that the ring names a CSS animation and that a style sheet of the document defines
 * keyframes of that name, without which it would stand still.
 */
import { render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../testing/application';
import { Loader } from './Loader';

test('the ring of a loader turns', () => {
  render(<Loader />, { wrapper });
  const [ring] = screen.getByRole('progressbar').children;
  const name = ring && getComputedStyle(ring).getPropertyValue('animation-name');
  const sheets = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules]);
  expect(name).toBeTruthy();
  expect(sheets.map(({ cssText }) => cssText).join()).toContain(`@keyframes ${name}`);
});
