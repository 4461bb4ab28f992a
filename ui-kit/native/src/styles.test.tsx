/*
 * Checks which style values are scaled to the device, and that themed sheets are cached and shared
 * between components.
 */
import { render } from '@testing-library/react';
import { createDynamicStyles, px2dp, RStyleSheet, ThemeProvider } from '.';

test('lengths are scaled; shares, orders, texts and nested values stay', () => {
  const { rule } = RStyleSheet.create({
    rule: {
      flex: 1,
      zIndex: 2,
      width: 100,
      marginTop: -8,
      height: '50%',
      transform: [{ scale: 4 }],
    },
  });
  // If the factor were 1 here, the checks below would pass without any scaling.
  expect(px2dp(100)).not.toBe(100);
  expect(rule).toEqual({
    flex: 1,
    zIndex: 2,
    width: px2dp(100),
    marginTop: px2dp(-8),
    height: '50%',
    transform: [{ scale: 4 }],
  });
});

const getSheet = jest.fn(({ isDark }) => ({ box: { opacity: isDark ? 0 : 1 } }));
const useStyles = createDynamicStyles(getSheet);
/**
 * A set tells objects apart by identity, so equal copies of a sheet would count separately.
 */
const seen = new Set();
const Box = () => {
  seen.add(useStyles());
  return null;
};

test('a themed sheet is made once for each theme and shared', () => {
  for (const scheme of ['light', 'dark', 'light'] as const) {
    render(
      <ThemeProvider activeColorScheme={scheme}>
        <Box />
        <Box />
      </ThemeProvider>,
    );
  }
  // Six boxes are rendered, but the second light round finds its sheet already made.
  expect(getSheet).toHaveBeenCalledTimes(2);
  expect(seen.size).toBe(2);
});
