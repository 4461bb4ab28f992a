import { Settings } from 'react-native';
import { IS_IOS } from '../device';
import { readSystemLocales } from '../system-locale';
import { getDecimalMarks } from './marks-of-locale';

/** The signs that may stand for a decimal point on this phone's number pad. */
export const readDecimalMarks = (): string => {
  // What users of iOS have chosen as "Number Format", by the numbers that ICU gives its symbols.
  const chosen = IS_IOS ? Settings.get('AppleICUNumberSymbols')?.[0] : undefined;
  return (chosen ?? '') + getDecimalMarks(readSystemLocales().find(Boolean) ?? '');
};
