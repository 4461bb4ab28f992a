import { getInstrumentName, is } from '@korvane/instruments';
import { useTheme } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import type { ImageSourcePropType } from 'react-native';
import { CUSTOM_ASSETS_IMAGES_DARK, CUSTOM_ASSETS_IMAGES_LIGHT } from './custom-assets-images';

/** The URL of an image, or an image in the application's bundle. */
export type LogoSource = ImageSourcePropType | string | Nullish;

/** The fields of an instrument or a custom asset that are needed to show it. */
export type InstrumentRecord = {
  category?: string | null;
  logo?: LogoSource;
  /** Logo for the dark theme. Some queries call the field `darkLogo`, others `logo_dark`. */
  darkLogo?: LogoSource;
  logo_dark?: LogoSource;
  short_name?: string | null;
  name?: string | null;
  ticker?: string | null;
  symbol?: string | null;
};

export const useLogo = (logo: LogoSource, darkLogo: LogoSource): LogoSource =>
  (useTheme().isDark && darkLogo) || logo;

/** Logo, ticker and name of a record whose logo already matches the theme. */
export const useCategorySensitiveFields = (record: InstrumentRecord) => {
  const { isDark } = useTheme();
  const { category, logo, symbol, ticker } = record;
  if (is.custom(category)) {
    const pictures = isDark ? CUSTOM_ASSETS_IMAGES_DARK : CUSTOM_ASSETS_IMAGES_LIGHT;
    return { logo: pictures[category], ticker: '', name: getInstrumentName(record, category) };
  }
  return { logo, ticker: ticker ?? '', name: getInstrumentName(record, symbol ?? '') };
};

/** The logo, ticker and name to show for an instrument or a custom asset. */
export const useInstrument = (record: InstrumentRecord | Nullish) => {
  const logo = useLogo(record?.logo, record?.darkLogo || record?.logo_dark);
  return useCategorySensitiveFields({ ...record, logo });
};
