import { ThemeProvider, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { ReactNode } from 'react';
import { THEMES } from '../../theme/themes';

/**
 * In the dark theme, a sheet has the colour that input fields have on a page. Fields inside a sheet
 * get another colour, so that they stay visible.
 */
const SHEET_THEMES = {
  ...THEMES,
  dark: { ...THEMES.dark, palette: { ...THEMES.dark.palette, inputBg: CoreColor.GRAY_700 } },
};

export const SheetTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider activeColorScheme={useTheme().colorScheme} themes={SHEET_THEMES}>
    {children}
  </ThemeProvider>
);
