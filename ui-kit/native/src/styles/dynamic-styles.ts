import { type Theme, useTheme } from '../theme/ThemeProvider';
import { RStyleSheet, type Sheet } from './style-sheet';

/** A hook that gives the sheet of the current theme, made once for each theme. */
export const createDynamicStyles = <Names extends Sheet<Names>>(
  getSheet: (theme: Theme) => Names & Sheet<Names>,
) => {
  const made = new WeakMap<Theme, Names>();
  return (): Names => {
    const theme = useTheme();
    let styles = made.get(theme);
    if (!styles) {
      styles = RStyleSheet.create<Names>(getSheet(theme));
      made.set(theme, styles);
    }
    return styles;
  };
};
