import { IS_WEB } from '@korvane/platform';
import { type ReactNode, useLayoutEffect } from 'react';
import { useActiveColorScheme } from '../store/use-active-color-scheme';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';

/** Draws everything below it in the chosen appearance, or in the system's. */
export const ThemeWrapper = ({ children }: { children: ReactNode }) => {
  const scheme = useActiveColorScheme();

  // What the browser draws itself, such as scroll bars, and the page behind the application.
  useLayoutEffect(() => {
    if (IS_WEB) document.documentElement.style.colorScheme = scheme;
  }, [scheme]);

  return <ThemeWrapperView activeColorScheme={scheme}>{children}</ThemeWrapperView>;
};
