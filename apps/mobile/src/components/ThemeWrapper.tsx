import { IS_WEB } from '@korvane/platform';
import { type ReactNode, useLayoutEffect } from 'react';
import { useActiveColorScheme } from '../store/use-active-color-scheme';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';

/** Renders its children in the selected colour scheme, or in that of the system. */
export const ThemeWrapper = ({ children }: { children: ReactNode }) => {
  const scheme = useActiveColorScheme();

  // For everything that the browser draws itself, such as scroll bars and the page background.
  useLayoutEffect(() => {
    if (IS_WEB) document.documentElement.style.colorScheme = scheme;
  }, [scheme]);

  return <ThemeWrapperView activeColorScheme={scheme}>{children}</ThemeWrapperView>;
};
