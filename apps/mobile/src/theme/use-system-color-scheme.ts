import { IS_ANDROID } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { Appearance, type ColorSchemeName } from 'react-native';

const WINDOW_MS = 1000;

/**
 * The appearance of the device, if it tells one. A change counts a second later: while an
 * application leaves the screen, the system may show it in the other scheme for a moment.
 */
export const useSystemColorScheme = () => {
  const [scheme, setScheme] = useState(Appearance.getColorScheme);

  useEffect(() => {
    let latest: ColorSchemeName | null = null;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const update = () => {
      timer = undefined;
      setScheme(IS_ANDROID ? latest : Appearance.getColorScheme());
    };
    const subscription = Appearance.addChangeListener(({ colorScheme }) => {
      latest = colorScheme;
      if (!timer) timer = setTimeout(update, WINDOW_MS);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);

  return scheme || null;
};
