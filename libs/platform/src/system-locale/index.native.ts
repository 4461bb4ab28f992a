import { I18nManager, Settings } from 'react-native';
import { IS_IOS } from '../device';

/** The device's locale, such as "de_AT", or an empty text if it is unknown. */
export const readSystemLocale = (): string =>
  (IS_IOS
    ? Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0]
    : I18nManager.getConstants().localeIdentifier) || '';
