import { ThemeProvider, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { ReactNode } from 'react';
import { THEMES } from '../../theme/themes';

/** A dark sheet has the colour of the fields on a page; its own must stand out as well. */
const SHEET_THEMES = {
  ...THEMES,
  dark: { ...THEMES.dark, palette: { ...THEMES.dark.palette, inputBg: CoreColor.GRAY_700 } },
};

export const SheetTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider activeColorScheme={useTheme().colorScheme} themes={SHEET_THEMES}>
    {children}
  </ThemeProvider>
);
