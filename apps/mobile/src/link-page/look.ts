import type { Translate } from '@korvane/translations';
import type { Settings } from './settings';
import TEXTS from './texts';

/** What the page's looks depend on. */
export interface Look extends Settings {
  isDark: boolean;
  /** Fails where this page has no such text. */
  t: Translate;
}

export const readLook = (settings: Settings): Look => {
  const { colorScheme } = document.documentElement.style;
  const translate = (key: string) => {
    const text = TEXTS[settings.locale]?.[key];
    if (text === undefined) throw new Error(key);
    return text;
  };
  return {
    ...settings,
    isDark: colorScheme
      ? colorScheme === 'dark'
      : matchMedia('(prefers-color-scheme: dark)').matches,
    t: translate as Translate,
  };
};
