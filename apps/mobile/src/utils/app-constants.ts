export { APP_VERSION } from '@korvane/platform';

/** Opened where a person imports a file; empty, the link isn't offered. */
export const CSV_TEMPLATE_URL = process.env.EXPO_PUBLIC_CSV_TEMPLATE_URL || '';

/** Sheets and suggestions don't stretch across a tablet. */
export const TABLET_MAX_WIDTH = 571;
