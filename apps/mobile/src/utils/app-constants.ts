import { LOCAL_ORIGIN } from '@korvane/platform';

export { APP_VERSION } from '@korvane/platform';

/** Opened where a person imports a file. */
export const CSV_TEMPLATE_URL =
  process.env.EXPO_PUBLIC_CSV_TEMPLATE_URL || `${LOCAL_ORIGIN}/csv-template`;

/** Sheets and suggestions don't stretch across a tablet. */
export const TABLET_MAX_WIDTH = 571;
