import { render } from '@testing-library/react';
import {
  createAllStylesBuilder,
  createDynamicStyles,
  px2dp,
  px2dpH,
  px2dpW,
  RStyleSheet,
  ThemeProvider,
} from '..';
import type { AppTheme } from '../theme/ThemeProvider';
import { getScale } from './get-scale';

test('the design screen fills the screen', () => {
  expect([px2dp(0), px2dp(-812), px2dpH(812), px2dpW(16)]).toEqual([0, -844, 844, 16.64]);
});

test.each([
  ['the design screen', 375, 812, 1],
  ['a short window', 390, 664, 1],
  ['a narrow phone', 360, 640, 1],
  ['a phone in landscape', 812, 375, 1],
  ['a very small phone', 320, 568, 320 / 360],
  ['a larger phone', 412, 915, 412 / 375],
  ['a tall, narrow window', 375, 1200, 1],
])(
  'on %s everything is as large as fits, but large enough to be read',
  (_, width, height, scale) => {
    expect(getScale({ width, height })).toBeCloseTo(scale);
  },
);

test('lengths are scaled; ratios, `zIndex`, texts and nested values are not', () => {
  const kept = {
    aspectRatio: 1.5,
    flex: 1,
    flexBasis: 100,
    zIndex: 2,
    height: '50%',
    shadowOffset: { width: 0, height: 2 },
    transform: [{ translateX: 4 }],
  } as const;
  const { rule } = RStyleSheet.create({
    rule: { ...kept, width: 100, opacity: 0.5, marginTop: -8 },
  });
  expect(rule).toEqual({ ...kept, width: px2dp(100), opacity: px2dp(0.5), marginTop: px2dp(-8) });
});

test('the first and the last item have additional rules', () => {
  const sheet = RStyleSheet.create({
    row: { flex: 1 },
    'row:first-child': { flexGrow: 2 },
    'row:last-child': { flex: 3 },
  });
  const rows = [0, 1, 2].map((index) => RStyleSheet.child(sheet, 'row', index, 3));
  expect(rows).toEqual([{ flex: 1, flexGrow: 2 }, { flex: 1 }, { flex: 3 }]);
  expect(RStyleSheet.child(sheet, 'row', 0, 1)).toEqual({ flex: 3, flexGrow: 2 });
});

const aligns = { alignCenter: 1, alignRight: 2, alignSpacebetween: 3 };
const { align } = createAllStylesBuilder(aligns, { align: ['center', 'right', 'spacebetween'] });

test.each([
  ['spacebetween', [3]],
  [
    ['right', 'center', 'right'],
    [1, 2],
  ],
  ['middle', []],
  [undefined, []],
])('the styles of %p have the order of the allowed values', (values, styles) => {
  expect(align(values)).toEqual(styles);
});

const themes = { light: { isDark: false } as AppTheme, dark: { isDark: true } as AppTheme };
const getSheet = jest.fn(({ palette }) => ({ box: { color: palette.textPrimary } }));
const useStyles = createDynamicStyles(getSheet);
const seen = new Set();
const Box = () => {
  seen.add(useStyles());
  return null;
};

test('styles are created once for each theme', () => {
  const draw = (scheme: 'light' | 'dark') => (
    <ThemeProvider activeColorScheme={scheme} themes={themes}>
      <Box />
      <Box />
    </ThemeProvider>
  );
  const { rerender } = render(draw('light'));
  rerender(draw('dark'));
  rerender(draw('light'));
  expect(getSheet).toHaveBeenCalledTimes(2);
  expect([...seen]).toEqual([{ box: { color: '#000000' } }, { box: { color: '#ffffff' } }]);
});
