import { useTranslation } from '@korvane/translations';
import type { ScreenDescription } from './screen-description';

/** Adds the translated titles to the screens. */
export const useScreensTranslatedTitle = (screens: readonly ScreenDescription[]) => {
  const { t } = useTranslation();
  return screens.map((screen) =>
    screen.i18nTitleKey
      ? { ...screen, options: { ...screen.options, title: t(screen.i18nTitleKey) } }
      : screen,
  );
};
