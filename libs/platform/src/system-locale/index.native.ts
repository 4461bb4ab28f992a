import { I18nManager, Settings } from 'react-native';
import { IS_IOS } from '../device';

/** The user's locales, such as "de_AT", the preferred one first. Android only tells that one. */
export const readSystemLocales = (): string[] =>
  IS_IOS
    ? [Settings.get('AppleLocale'), ...(Settings.get('AppleLanguages') ?? [])]
    : [I18nManager.getConstants().localeIdentifier ?? ''];
