import { LOCAL_ORIGIN } from '@korvane/platform';

export { APP_VERSION } from '@korvane/platform';

/** The template for files that the user can import. */
export const CSV_TEMPLATE_URL =
  process.env.EXPO_PUBLIC_CSV_TEMPLATE_URL || `${LOCAL_ORIGIN}/csv-template`;

/** The maximum width of sheets and suggestions on tablets. */
export const TABLET_MAX_WIDTH = 571;
