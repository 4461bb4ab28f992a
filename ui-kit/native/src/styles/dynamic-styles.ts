import { type Theme, useTheme } from '../theme/ThemeProvider';
import { RStyleSheet, type StyleRules } from './style-sheet';

/**
 * Creates a hook that returns the styles for the current theme. They are created once for each
 * theme.
 */
export const createDynamicStyles = <Names extends StyleRules<Names>>(
  getSheet: (theme: Theme) => Names & StyleRules<Names>,
) => {
  const stylesByTheme = new WeakMap<Theme, Names>();
  return (): Names => {
    const theme = useTheme();
    let styles = stylesByTheme.get(theme);
    if (!styles) {
      styles = RStyleSheet.create<Names>(getSheet(theme));
      stylesByTheme.set(theme, styles);
    }
    return styles;
  };
};
