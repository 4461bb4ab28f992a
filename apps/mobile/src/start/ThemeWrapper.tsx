import { ThemeProvider } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from './store';

/** Draws everything below it in the chosen appearance, or in the system's. */
export const ThemeWrapper = ({ children }: { children: ReactNode }) => {
  const chosen = useSelector((state: RootState) => state.settings.theme);
  const system = useColorScheme() === 'dark' ? 'dark' : 'light';
  return (
    <ThemeProvider activeColorScheme={chosen === 'system' ? system : chosen}>
      {children}
    </ThemeProvider>
  );
};
