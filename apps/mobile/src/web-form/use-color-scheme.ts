import { ColorScheme } from '@korvane/ui-kit';
import { useLayoutEffect } from 'react';
import { readCookie } from '../components/web-view/page-cookies';
import { useSystemColorScheme } from '../theme/use-system-color-scheme';

/** The color scheme of the application, from its cookie, or else that of the system. */
export const useColorScheme = (): ColorScheme => {
  const system = useSystemColorScheme();
  const chosen = readCookie('korvane-ui-kit-color-scheme') ?? system;
  const scheme = chosen === ColorScheme.DARK ? ColorScheme.DARK : ColorScheme.LIGHT;

  // For elements that the browser draws itself, such as the list of countries.
  useLayoutEffect(() => {
    document.documentElement.style.colorScheme = scheme;
  }, [scheme]);
  return scheme;
};
