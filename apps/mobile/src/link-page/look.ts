import type { Translate } from '@korvane/translations';
import type { Settings } from './settings';
import TEXTS from './texts';

/** What the appearance of the preview depends on. */
export interface Look extends Settings {
  isDark: boolean;
  /** Throws if `texts.ts` doesn't contain the text. */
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
