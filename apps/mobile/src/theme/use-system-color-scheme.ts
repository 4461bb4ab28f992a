import { IS_ANDROID } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { Appearance, type ColorSchemeName } from 'react-native';

const CHANGE_DELAY_MS = 1000;

/**
 * The colour scheme of the device, or null if it reports none. A change only counts a second later,
 * because systems switch the scheme for a moment while an application goes to the background.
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
      if (!timer) timer = setTimeout(update, CHANGE_DELAY_MS);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);

  return scheme || null;
};
