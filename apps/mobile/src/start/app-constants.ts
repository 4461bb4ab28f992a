export { APP_VERSION } from '@korvane/platform';

/** Opened where a person imports a file; empty, the link isn't offered. */
export const CSV_TEMPLATE_URL = process.env.EXPO_PUBLIC_CSV_TEMPLATE_URL || '';

/** Sheets and suggestions don't stretch across a tablet. */
export const TABLET_MAX_WIDTH = 571;

/** How much of a button remains while a finger is on it. */
export const DEFAULT_ACTIVE_OPACITY = 0.7;
