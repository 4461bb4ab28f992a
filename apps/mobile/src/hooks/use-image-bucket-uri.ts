import { getImageBucketUri } from '@korvane/connections';
import { ColorScheme, useTheme } from '@korvane/ui-kit';
import { STATIC_STORAGE_HOST } from '../utils/config';

type Picture = {
  /** The slug of a broker, a bank or another source of portfolios. */
  slug: string | null | undefined;
  /** "logo" is for lists, "largeLogo" for the top of a page. */
  type: string;
  isDark: boolean;
};

export const getImageBucketUriMobile = ({ isDark, ...picture }: Picture) =>
  getImageBucketUri({
    ...picture,
    host: STATIC_STORAGE_HOST,
    colorScheme: isDark ? ColorScheme.DARK : ColorScheme.LIGHT,
  });

/** The URL of a source's picture for the current theme. */
export const useImageBucketUri = (slug: Picture['slug'], type: string) =>
  getImageBucketUriMobile({ slug, type, isDark: useTheme().isDark });
