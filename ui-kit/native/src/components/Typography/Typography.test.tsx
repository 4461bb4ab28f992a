import { act, fireEvent, render, screen } from '@testing-library/react';
import { px2dp } from '../../styles/scale';
import { Font } from './font';
import { Typography } from './Typography';

const TEXT = '12.50';
const STRONG = { italic: true, weight: 'bold' } as const;

/**
 * Reads the style sheet itself, because jsdom doesn't apply its rules for fonts in the right order.
 */
const readStyle = (element: HTMLElement, name: string) => {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  const values = (rules as CSSStyleRule[])
    .filter(({ selectorText = '' }) => element.classList.contains(selectorText.slice(1)))
    .map(({ style }) => style.getPropertyValue(name));
  return element.style.getPropertyValue(name) || values.findLast(Boolean);
};

test.each([
  ['a text', Typography, {}, [Font.REGULAR, 15, 22.5]],
  ['a strong text', Typography, STRONG, [Font.BOLD_ITALIC, 15, 22.5]],
  ['a headline', Typography.Headline, {}, [Font.BOLD, 32, 43.2]],
  [
    'a number',
    Typography.Numeric,
    { ...STRONG, style: { lineHeight: 40 } },
    [Font.MONO_REGULAR, 15, 'normal'],
  ],
])('%s has its font, size and line height', (_, Form, props, [family, ...lengths]) => {
  render(<Form {...props}>{TEXT}</Form>);
  const text = screen.getByText(TEXT);
  const style = ['font-family', 'font-size', 'line-height'].map((name) => readStyle(text, name));
  const scaled = lengths.map((length) =>
    typeof length === 'number' ? `${px2dp(length)}px` : length,
  );
  expect(style).toEqual([family, ...scaled]);
});

test('a pressed text is paler until a moment after the press', () => {
  jest.useFakeTimers();
  const press = jest.fn();
  render(<Typography onPress={press}>{TEXT}</Typography>);
  const text = screen.getByRole('link');
  fireEvent.mouseDown(text);
  expect(text.style.opacity).toBe('0.5');
  fireEvent.mouseUp(text);
  expect(text.style.opacity).toBe('0.5');
  act(() => jest.advanceTimersByTime(100));
  expect(text.style.opacity).toBe('');
  fireEvent.keyDown(text, { key: 'Enter' });
  expect(press).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
