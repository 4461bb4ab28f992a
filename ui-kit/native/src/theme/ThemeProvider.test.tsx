import { render } from '@testing-library/react';
import { type AppTheme, type Theme, ThemeProvider, useTheme } from './ThemeProvider';

const seen: Theme[] = [];
const Reader = () => {
  seen.push(useTheme());
  return null;
};

const draw = (scheme: 'light' | 'dark', themes: Record<string, object>) => {
  render(
    <ThemeProvider activeColorScheme={scheme} themes={themes as Record<string, AppTheme>}>
      <Reader />
    </ThemeProvider>,
  );
  return seen.pop() as Theme;
};

test("the application's theme overrides the kit's", () => {
  const theme = draw('dark', {
    dark: { isDark: true, palette: { textPrimary: 'mine', own: 'own' }, colorScheme: 'odd' },
  });
  expect(theme).toMatchObject({
    isDark: true,
    colorScheme: 'dark',
    palette: { textPrimary: 'mine', own: 'own', textContrast: '#000000' },
  });
});

test('a scheme that the application has no theme for has the colours of the kit', () => {
  const { palette, ...theme } = draw('dark', {});
  expect(theme).toEqual({ colorScheme: 'dark', gradients: {} });
  expect(palette.textPrimary).toBe('#ffffff');
});
