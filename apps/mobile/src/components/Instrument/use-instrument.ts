import { getInstrumentName, is } from '@korvane/instruments';
import { useTheme } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import type { ImageSourcePropType } from 'react-native';
import { CUSTOM_ASSETS_IMAGES_DARK, CUSTOM_ASSETS_IMAGES_LIGHT } from './custom-assets-images';

/** An address, or a picture shipped with the application. */
export type LogoSource = ImageSourcePropType | string | Nullish;

/** What an instrument or an asset looks like in the many records that carry one. */
export type InstrumentRecord = {
  category?: string | null;
  logo?: LogoSource;
  /** Records name their logo for the dark theme one way or the other. */
  darkLogo?: LogoSource;
  logo_dark?: LogoSource;
  short_name?: string | null;
  name?: string | null;
  ticker?: string | null;
  symbol?: string | null;
};

export const useLogo = (logo: LogoSource, darkLogo: LogoSource): LogoSource =>
  (useTheme().isDark && darkLogo) || logo;

/** How a record is shown whose logo fits the theme already. */
export const useCategorySensitiveFields = (record: InstrumentRecord) => {
  const { isDark } = useTheme();
  const { category, logo, symbol, ticker } = record;
  if (is.custom(category)) {
    const pictures = isDark ? CUSTOM_ASSETS_IMAGES_DARK : CUSTOM_ASSETS_IMAGES_LIGHT;
    return { logo: pictures[category], ticker: '', name: getInstrumentName(record, category) };
  }
  return { logo, ticker: ticker ?? '', name: getInstrumentName(record, symbol ?? '') };
};

/** The logo, ticker and name by which an instrument or an asset is shown everywhere. */
export const useInstrument = (record: InstrumentRecord | Nullish) => {
  const logo = useLogo(record?.logo, record?.darkLogo || record?.logo_dark);
  return useCategorySensitiveFields({ ...record, logo });
};
